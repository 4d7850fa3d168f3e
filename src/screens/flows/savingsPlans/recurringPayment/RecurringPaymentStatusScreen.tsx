/*
 * Shows the outcome of setting up a plan, where the hook turns the route's status into one of two
 * results. Success brings the AutoInvest line, if there is one, and the mandate's details for the
 * portfolio; otherwise only the error text appears. The Continue button in the footer serves both
 * results.
 */
import { Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Button, Footer, Layout } from '@/ui'
import { MandateDetails } from './MandateDetails'
import { useRecurringPaymentStatus } from './useRecurringPaymentStatus'

/** Whether the plan is set up. */
export const RecurringPaymentStatusScreen = ({ route }: ScreenProps<'RecurringPaymentStatusScreen'>) => {
  // Any status but 'SUCCESS' gives a false isSetUp, so 'FAILED' ends up at the error outcome.
  const { isSetUp, autoInvestLine, handleContinue } = useRecurringPaymentStatus(route.params)
  return (
    <Layout safeTop>
      {isSetUp ? (
        <Outcome icon="success" title="Savings Plan is set up" text="You can Cancel Savings Plan at any time">
          {autoInvestLine && <Typography align="center">{autoInvestLine}</Typography>}
          <MandateDetails portfolioId={route.params.portfolioId} />
        </Outcome>
      ) : (
        <Outcome
          icon="warning"
          title="Error"
          text="The Savings Plan has not been set up. Please try again or contact the customer service for more advice."
        />
      )}
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
