import { getPortfolioDirectDebitSubscriptions } from '@/store'
import { complete, inOrder, onceSettled, start, withPortfolio } from '../engine'

/** The form has lost its purpose: the plan that the portfolio has opens above the portfolio's page. */
export const showExistingPlan = withPortfolio((portfolioId, { state }) => {
  const hasDirectDebit = getPortfolioDirectDebitSubscriptions(state, portfolioId).length > 0
  const flowName = hasDirectDebit ? 'money-direct-debit' : 'money-recurring-payment-stop'
  return inOrder(complete, onceSettled(start({ flowName, parameters: { portfolioId } })))
})
