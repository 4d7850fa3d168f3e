/*
 * Asks before two-factor authentication is disabled and reports 'next' or 'cancel' to the flow;
 * nothing is switched off here.
 */
import { Header } from '@/components'
import { useAppSelector, useFlowReport } from '@/hooks'
import { getCurrentFlow } from '@/store'
import { Button, Footer, Layout } from '@/ui'
import { Message } from '../Message'

export const DisableTwoFactorScreen = () => {
  const report = useFlowReport('DisableTwoFactorScreen')
  // Cancel is offered only when disabling is the whole flow. In another flow the label is
  // undefined and the header keeps just its back button.
  const canCancel = useAppSelector(getCurrentFlow) === 'client-disable2FA'
  return (
    <Layout>
      <Header
        hasBackButton
        rightPartText={canCancel ? 'Cancel' : undefined}
        onRightPartClick={() => report('cancel')}
      />
      <Message
        icon="tfaDisable"
        tint="primary"
        title="Disable 2-factor authentication"
        text={
          'If you disable 2-factor authentication, your Brimvale account will only be\npassword-protected.'
        }
      />
      <Footer type="paper">
        <Button title="Disable" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
