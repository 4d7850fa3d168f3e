/*
 * Tells the client how the switch ended, with one message for on and another for off. The hook
 * supplies that state and the handler behind Continue, and isBusy shows the button as loading
 * while the handler runs.
 */
import { Button, Footer, Layout } from '@/ui'
import { Message } from '../Message'
import { useCompleteTwoFactorScreen } from './useCompleteTwoFactorScreen'

export const CompleteTwoFactorScreen = () => {
  const { isOn, isBusy, handleContinue } = useCompleteTwoFactorScreen()
  return (
    <Layout>
      {isOn ? (
        <Message
          icon="success"
          title="You have activated 2-factor authentication"
          text="With 2-factor authentication, you will need to use this app to authorise access to your account"
        />
      ) : (
        <Message
          icon="success"
          title="2-factor authentication disabled"
          text="Your account is now accessible by password only."
        />
      )}
      <Footer type="paper">
        <Button title="Continue" block loading={isBusy} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
