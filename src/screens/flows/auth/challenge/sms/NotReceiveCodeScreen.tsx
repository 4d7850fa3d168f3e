/*
 * Points to the help centre and keeps no state. Close only goes back one screen and doesn't cancel
 * the login, unlike the screens that use useCancelChallenge.
 */
import { Header } from '@/components'
import { goBack } from '@/services'
import { Content, Heading, Icon, Layout } from '@/ui'
import { HelpCentreLine } from '../HelpCentreLine'
import { styles } from '../styles'

/** For a client who gets no code and has no other way in. */
export const NotReceiveCodeScreen = () => {
  return (
    <Layout safeBottom>
      <Header rightPartText="Close" onRightPartClick={goBack} />
      <Content scrollable style={styles.page}>
        <Icon size={80} source="warning" style={styles.centred} />
        <Heading align="center">Didn’t receive a code?</Heading>
        <HelpCentreLine text="If you have lost your phone, send us a message from the" />
      </Content>
    </Layout>
  )
}
