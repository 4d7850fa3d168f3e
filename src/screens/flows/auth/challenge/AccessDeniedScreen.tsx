/*
 * Ends a second step that was refused: it says so, points to the help centre and offers nothing
 * but the way out.
 */
import { Header } from '@/components'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'
import { HelpCentreLine } from './HelpCentreLine'
import { styles } from './styles'
import { useCancelChallenge } from './useCancelChallenge'

export const AccessDeniedScreen = () => {
  // Both Close buttons share this handler. The screen's name makes it record '2FA Deny' instead of
  // '2FA Cancel'.
  const handleClose = useCancelChallenge('AccessDeniedScreen')
  return (
    <Layout>
      <Header rightPartText="Close" onRightPartClick={handleClose} />
      <Content style={styles.page}>
        <Icon size={80} source="stop" style={styles.centred} />
        <Heading align="center">Access denied</Heading>
        <HelpCentreLine text="If you have lost your phone or need assistance please contact us through the" />
      </Content>
      <Footer type="paper">
        <Button title="Close" block onPress={handleClose} />
      </Footer>
    </Layout>
  )
}
