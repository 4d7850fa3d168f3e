/*
 * Leads from the setup screen through the check of the details to the final screen, each answer
 * reading the journey's parameters. A start or a confirmed check without a portfolio gives up
 * instead of opening a screen.
 */
import { createFlow } from '../engine/createFlow'
import { completeWith, open, stay } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'
import { showExistingPlan } from './showExistingPlan'

/** Setting up, changing and stopping a savings plan by direct debit. Who wants to stop it starts at that question. */
export const directDebitFlow = createFlow({
  name: 'money-direct-debit',
  ignoresRepeats: true,
  startsMidway: true,
  start: withPortfolio((portfolioId, { parameters: { amount } }) =>
    open('DirectDebitSetupScreen', { portfolioId, amount }),
  ),
  screens: {
    DirectDebitSetupScreen: {
      // Stopping needs the plan's id and goal, so without a `subscription` the client stays on the
      // setup screen.
      cancel: ({ parameters: { subscription } }) =>
        subscription
          ? open('StopMonthlyPaymentScreen', { id: subscription.id, goal: subscription.goal })
          : stay,
      // The whole subscription becomes the parameters of the check screen; without one there is
      // nothing to check and the client stays.
      next: ({ parameters: { subscription } }) =>
        subscription ? open('CheckDetailsScreen', subscription) : stay,
    },
    CheckDetailsScreen: {
      next: withPortfolio((portfolioId) => open('DirectDebitProcessedScreen', { portfolioId })),
      details: showExistingPlan,
    },
    DirectDebitProcessedScreen: completeWith({ needToRequestReview: true }),
    StopMonthlyPaymentScreen: completeWith({ needToRequestReview: false }),
  },
})
