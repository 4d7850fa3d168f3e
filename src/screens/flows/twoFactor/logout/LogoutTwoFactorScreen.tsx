/*
 * Asks for a confirmed phone number before the logout goes on. Both ways off the screen are
 * reports to the flow, 'back' from Cancel and 'next' from the button, so the screen neither
 * navigates nor logs out itself.
 */
import { Header } from '@/components'
import { useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'
import { Message } from '../Message'

/** Before logging out: without a confirmed phone there may be no way back in. */
export const LogoutTwoFactorScreen = () => {
  const report = useFlowReport('LogoutTwoFactorScreen')
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={() => report('back')} />
      <Message
        icon="tfaWarning"
        tint="primary"
        title="Please confirm your phone number"
        text="In the event of with app notification problems we'll send you an SMS message to enable account access"
      />
      <Footer type="paper">
        <Button title="Confirm phone number" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
