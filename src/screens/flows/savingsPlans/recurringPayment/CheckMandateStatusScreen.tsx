import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Layout } from '@/ui'
import { useCheckMandateStatus } from './useCheckMandateStatus'

/** Back from the bank: waits for its decision on the mandate. */
export const CheckMandateStatusScreen = ({ route }: ScreenProps<'CheckMandateStatusScreen'>) => {
  useCheckMandateStatus(route.params)
  return (
    <Layout safeTop safeBottom>
      <Outcome isWaiting title="Please wait" text="We're working on setting up your Savings Plan." />
    </Layout>
  )
}
