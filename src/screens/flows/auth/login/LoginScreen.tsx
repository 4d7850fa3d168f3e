/*
 * Lets a client log in with an e-mail address and a password, or leave for the password reset. The
 * hook holds the form and the fetching flag, and both fields write to that form through the same
 * control. The agreement to updates is a form value too, but it is passed to the checkbox by hand.
 */
import { StyleSheet } from 'react-native'
import { CheckboxField } from '@/fields'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, TestID, TextLink, Touchable } from '@/ui'
import { EmailField } from './EmailField'
import { PasswordField } from './PasswordField'
import { useLoginScreen } from './useLoginScreen'

const { grid, margin } = Metrics

/**
 * The link's touch area is at least 11 grid units high; the negative margin moves it up by 3, into
 * the gap under the password field.
 */
const styles = StyleSheet.create({
  content: { padding: margin, gap: margin },
  forgot: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: grid * 11, marginTop: -grid * 3 },
})

export const LoginScreen = () => {
  const {
    fetching,
    control,
    submit,
    handleEmailEnd,
    handleForgotPassword,
    isPromoNotificationsAgreed,
    handlePromoNotifications,
  } = useLoginScreen()
  // With submitBehavior "submit" the e-mail field keeps its focus on Next, so the keyboard stays
  // up while handleEmailEnd moves on to the password.
  return (
    <Layout keyboard>
      <TestID id="login-screen" />
      <Content scrollable keyboardShouldPersistTaps="always" style={styles.content}>
        <EmailField
          control={control}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={handleEmailEnd}
        />
        <PasswordField control={control} returnKeyType="go" onSubmitEditing={submit} />
        <Touchable onPress={handleForgotPassword} style={styles.forgot}>
          <TextLink accessibilityRole="none" selectable={false}>
            Forgot password?
          </TextLink>
        </Touchable>
      </Content>
      <Footer type="paper">
        <CheckboxField
          label="Receive Brimvale updates"
          value={isPromoNotificationsAgreed}
          onValueChange={handlePromoNotifications}
        />
        <Button
          title="Login"
          block
          loading={fetching}
          disabled={fetching}
          onPress={submit}
          testID="login-button"
        />
      </Footer>
    </Layout>
  )
}
