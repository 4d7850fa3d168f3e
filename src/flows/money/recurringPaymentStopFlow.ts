import { createFlow } from '../engine/createFlow'
import { complete, open, stay } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** Showing a savings plan by open banking, and stopping it. Who wants to stop it starts at that question. */
export const recurringPaymentStopFlow = createFlow({
  name: 'money-recurring-payment-stop',
  ignoresRepeats: true,
  startsMidway: true,
  start: withPortfolio((portfolioId) => open('RecurringPaymentScreen', { portfolioId })),
  screens: {
    RecurringPaymentScreen: withPortfolio((portfolioId, { parameters: { paymentId } }) =>
      paymentId === undefined ? stay : open('StopRecurringPaymentScreen', { portfolioId, paymentId }),
    ),
    StopRecurringPaymentScreen: complete,
  },
})
