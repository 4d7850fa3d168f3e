import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { useCheckInstantPaymentStatus } from './useCheckInstantPaymentStatus'

type Props = ScreenProps<'CheckInstantPaymentStatusScreen'>

const Status = (request: Props['route']['params']) => {
  const { outcome, isLeaving, handleContinue } = useCheckInstantPaymentStatus(request)
  return (
    <Layout safeTop>
      <Outcome {...outcome} />
      <Footer type="paper">
        <Button title="Continue" block loading={isLeaving} onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}

/** After the return from the bank: how the payment has ended. The link of another payment starts the screen anew. */
export const CheckInstantPaymentStatusScreen = ({ route }: Props) => {
  return <Status key={route.params.id} {...route.params} />
}
