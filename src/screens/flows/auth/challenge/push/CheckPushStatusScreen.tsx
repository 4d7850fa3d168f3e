/*
 * Draws the wait for a push approval, while the hook does the checking and leaves for the next
 * screen by itself. The view has two states: a spinner with a spoken line during a resend, and
 * otherwise the instructions with the buttons.
 */
import { View } from 'react-native'
import { Header } from '@/components'
import { Typography } from '@/theme'
import { Button, Content, Heading, Layout, Picture, Spinner, SpokenTypography } from '@/ui'
import { styles } from '../styles'
import { useCheckPushStatusScreen } from './useCheckPushStatusScreen'

/** Waits until the client allows this login on their own phone. */
export const CheckPushStatusScreen = () => {
  // waitingResend covers only the sending, not the wait for the client's answer. It hides both
  // buttons, so a second resend can't start during the first; Cancel stays in the header
  // throughout.
  const { waitingResend, handleResend, handleCancel, handlePressOtherFactor } = useCheckPushStatusScreen()
  return (
    <Layout safeBottom>
      <Header rightPartText="Cancel" onRightPartClick={handleCancel} />
      <Content scrollable style={styles.page}>
        <Picture source="screens.flows.auth.twoFactor.logo" contentFit="contain" style={styles.picture} />
        {waitingResend ? (
          <>
            <Spinner style={styles.centred} />
            <SpokenTypography align="center">Notification is being sent</SpokenTypography>
          </>
        ) : (
          <>
            <Heading align="center">We've just sent a notification to the app on your mobile phone</Heading>
            <Typography align="center">Open it and authorise access to continue.</Typography>
            <View style={styles.buttons}>
              <Button title="Resend" type="outline" block onPress={handleResend} />
              <Button
                title="Didn’t receive the notification?"
                type="text"
                size="small"
                block
                onPress={handlePressOtherFactor}
              />
            </View>
          </>
        )}
      </Content>
    </Layout>
  )
}
