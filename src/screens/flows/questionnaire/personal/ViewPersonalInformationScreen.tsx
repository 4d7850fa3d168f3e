/*
 * Shows the client's details and asks whether they are still right. One button leads to changing
 * them, the other confirms them and goes on; both actions come from the hook, which also loads
 * answers in the background.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout } from '@/ui'
import { PersonalInformation } from './PersonalInformation'
import { useViewPersonalInformationScreen } from './useViewPersonalInformationScreen'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin } })

export const ViewPersonalInformationScreen = () => {
  // `isIO` covers that loading, so neither button works until it has ended.
  const { isIO, handleUpdate, handleConfirm } = useViewPersonalInformationScreen()
  return (
    <Layout>
      <Header hasBackButton />
      <Content scrollable style={styles.page}>
        <PersonalInformation />
      </Content>
      <Footer>
        <Button title="Change information" type="outline" block disabled={isIO} onPress={handleUpdate} />
        <Button title="Confirm information" block disabled={isIO} onPress={handleConfirm} />
      </Footer>
    </Layout>
  )
}
