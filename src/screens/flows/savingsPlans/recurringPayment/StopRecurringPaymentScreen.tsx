/*
 * Asks the client to confirm, removes the open banking payment named by the route's params, and
 * then leaves the closing steps to the hook shared with the other plan method.
 */
import { Outcome } from '@/components'
import { useOpenBankingPaymentIO } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { usePlanStopped } from '../usePlanStopped'

export const StopRecurringPaymentScreen = ({
  route: { params },
}: ScreenProps<'StopRecurringPaymentScreen'>) => {
  const { isIO, removePaymentIO } = useOpenBankingPaymentIO()
  const { isFinishing, finish } = usePlanStopped('StopRecurringPaymentScreen')
  // Joins the states of both requests, so the button is also shut while the quick start is being
  // ended.
  const isBusy = isIO || isFinishing

  const handleStop = async () => {
    const { error } = await removePaymentIO(params)
    // After an error the plan isn't told as stopped, and nothing more happens here.
    if (!error) await finish(params.portfolioId, 'Savings Plan stopped')
  }
  return (
    <Layout>
      <Outcome title="Stop Savings Plan" text="Are you sure you want to stop the Savings Plan?" />
      <Footer type="paper">
        <Button title="Stop Savings Plan" block loading={isBusy} disabled={isBusy} onPress={handleStop} />
      </Footer>
    </Layout>
  )
}
