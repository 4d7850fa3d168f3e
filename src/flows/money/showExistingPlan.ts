import { hasDirectDebit } from '@/hooks'
import { complete, inOrder, onceSettled, start } from '../engine/steps'
import { withPortfolio } from '../engine/withPortfolio'

/**
 * For a form that turns out to be pointless, since the portfolio has a plan: shows that plan above the portfolio's
 * page.
 */
export const showExistingPlan = withPortfolio((portfolioId, { state }) => {
  const flowName = hasDirectDebit(state, portfolioId) ? 'money-direct-debit' : 'money-recurring-payment-stop'
  return inOrder(complete, onceSettled(start({ flowName, parameters: { portfolioId } })))
})
