import { Header } from '@/components'
import { Button, Content, Footer, Heading, Icon, Layout } from '@/ui'
import { styles } from './styles'
import { useCancelChallenge } from './useCancelChallenge'

export const AccessDeniedScreen = () => {
  const handleClose = useCancelChallenge('AccessDeniedScreen')
  return (
    <Layout>
      <Header rightPartText="Close" onRightPartClick={handleClose} />
      <Content style={styles.page}>
        <Icon size={80} source="stop" style={styles.centred} />
        <Heading align="center">Access denied</Heading>
      </Content>
      <Footer type="paper">
        <Button title="Close" block onPress={handleClose} />
      </Footer>
    </Layout>
  )
}
