import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeWith, open } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { showExistingPlan } from './showExistingPlan'

const showStatus = ({ parameters: { portfolioId, status = 'FAILED' } }: Journey) =>
  open('RecurringPaymentStatusScreen', { portfolioId, status })

/** Setting up a savings plan by open banking. Back from the bank it starts anew, at the check of the mandate. */
export const recurringPaymentSetupFlow = createFlow({
  name: 'money-recurring-payment-setup',
  ignoresRepeats: true,
  startsMidway: true,
  start: withPortfolio((portfolioId, { parameters: { amount } }) =>
    open('RecurringPaymentSetupScreen', { portfolioId, amount }),
  ),
  screens: {
    RecurringPaymentSetupScreen: { next: showStatus, details: showExistingPlan },
    CheckMandateStatusScreen: { next: showStatus, details: showExistingPlan },
    RecurringPaymentStatusScreen: ({ event }) => completeWith({ needToRequestReview: event === 'SUCCESS' }),
  },
})
