import { Outcome } from '@/components'
import { useDirectDebitSubscriptionIO } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { usePlanStopped } from '../usePlanStopped'

export const StopMonthlyPaymentScreen = ({ route: { params } }: ScreenProps<'StopMonthlyPaymentScreen'>) => {
  const { isIO, removeSubscriptionIO } = useDirectDebitSubscriptionIO()
  const { isFinishing, finish } = usePlanStopped('StopMonthlyPaymentScreen')

  const handleStop = async () => {
    const { error } = await removeSubscriptionIO(params)
    if (!error) await finish(params.goal, 'Monthly payment has been stopped')
  }
  return (
    <Layout>
      <Outcome title="Stop monthly payment" text={'Are you sure you want to stop\nmonthly payment?'} />
      <Footer type="paper">
        <Button title="Stop payment" block loading={isIO || isFinishing} onPress={handleStop} />
      </Footer>
    </Layout>
  )
}
