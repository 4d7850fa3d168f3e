import { hasDirectDebit } from '@/hooks'
import { complete, inOrder, onceSettled, start } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/** The form has lost its purpose: the plan that the portfolio has opens above the portfolio's page. */
export const showExistingPlan = withPortfolio((portfolioId, { state }) => {
  const flowName = hasDirectDebit(state, portfolioId) ? 'money-direct-debit' : 'money-recurring-payment-stop'
  return inOrder(complete, onceSettled(start({ flowName, parameters: { portfolioId } })))
})
