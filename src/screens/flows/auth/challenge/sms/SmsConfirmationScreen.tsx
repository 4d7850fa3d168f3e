import { StyleSheet } from 'react-native'
import { Header, SmsConfirmationForm } from '@/components'
import { Content, Layout } from '@/ui'
import { useSmsConfirmationScreen } from './useSmsConfirmationScreen'

const styles = StyleSheet.create({ page: { flexGrow: 1 } })

/** The code of a login. The journeys of a signed-in client have a screen of the same name. */
export const SmsConfirmationScreen = () => {
  const { form, hasBackButton, handleCancel, handlePressOtherFactor } = useSmsConfirmationScreen()
  return (
    <Layout keyboard customHeader safeBottom>
      <Header hasBackButton={hasBackButton} rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <SmsConfirmationForm {...form} onPressHelp={handlePressOtherFactor} />
      </Content>
    </Layout>
  )
}
