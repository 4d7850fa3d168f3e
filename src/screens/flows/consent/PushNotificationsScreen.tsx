/*
 * Tells the client what the pushes are about before the phone's own question appears. Continue
 * makes `usePushNotificationsScreen` ask the phone, while Skip reports without asking, so the one
 * chance to ask isn't used up.
 */
import { StyleSheet } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Layout, TestID } from '@/ui'
import { usePushNotificationsScreen } from './usePushNotificationsScreen'

/**
 * Grows to the full height, so the question sits in the middle of the page.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: Metrics.margin },
})

/** Explains the pushes before the phone asks for permission, which it does only once. */
export const PushNotificationsScreen = () => {
  const { handleContinue, handleSkip } = usePushNotificationsScreen()
  return (
    <Layout>
      <TestID id="push-notifications-screen" />
      <Header title="Notifications" rightPartText="Skip" onRightPartClick={handleSkip} />
      <Content scrollable style={styles.page}>
        <Typography weight="semibold" align="center">
          Do you want Brimvale to send you push notifications about your account activity (top-ups and
          withdrawals)?
        </Typography>
      </Content>
      <Footer>
        <Button title="Continue" block onPress={handleContinue} testID="continue-button" />
      </Footer>
    </Layout>
  )
}
