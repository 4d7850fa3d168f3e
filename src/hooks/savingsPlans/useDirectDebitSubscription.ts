import type { DirectDebitFields, IOResult } from '@/api'
import { compare, waitForReload } from '@/services'
import type { HeldDirectDebit } from '@/store'
import { getPortfolioDirectDebitSubscriptions } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { hasOpenBankingPayment } from '../money/fundingRules'
import { useAutoInvestReload } from './useAutoInvestReload'
import { useDirectDebitSubscriptionIO } from './useDirectDebitSubscriptionIO'
import { takePlanTurn, usePlanChanges } from './usePlanChanges'

/** "other_plan": nothing was sent, since the portfolio has a plan by open banking. */
type Saved = IOResult<'saved' | 'other_plan'>

export const useDirectDebitSubscription = () => {
  const { getState } = useAppStore()
  const { saveSubscriptionIO } = useDirectDebitSubscriptionIO()
  const { settlePlans } = usePlanChanges()
  const reloadAutoInvest = useAutoInvestReload()
  const { isIO, whileBusy } = useIO()

  const save = async (fields: DirectDebitFields): Promise<Saved> => {
    const { goal, amount, day_of_month } = fields
    const earlier = await settlePlans(goal, { isRetry: true })
    if (earlier.error) return earlier

    const [plan] = getPortfolioDirectDebitSubscriptions(getState(), goal)
    if (!plan && hasOpenBankingPayment(getState(), goal)) return { result: 'other_plan' }
    const isDone =
      earlier.result &&
      plan &&
      compare(plan.amount, amount) === 0 &&
      plan.day_of_month === Number(day_of_month)
    if (!isDone) {
      const { error } = await saveSubscriptionIO({ ...fields, id: plan?.id })
      if (error) return { error }
    }
    const reload = isDone || fields.enable_autoinvest ? reloadAutoInvest(goal) : undefined
    // If an earlier try has set the plan up, its effect on AutoInvest hasn't been loaded yet.
    if (isDone) await waitForReload(reload)
    return { result: 'saved' }
  }

  /** The plan that the portfolio has by now, if any. An error: nobody can tell, and a toast has said so. */
  const findSubscription = async (portfolioId: number): Promise<IOResult<HeldDirectDebit | undefined>> => {
    const { error } = await whileBusy(settlePlans(portfolioId))
    return error ? { error } : { result: getPortfolioDirectDebitSubscriptions(getState(), portfolioId)[0] }
  }

  /** Never adds a second plan: one that the portfolio has by now is changed, whatever the form knew. */
  const saveSubscription = (fields: DirectDebitFields) =>
    whileBusy(takePlanTurn(fields.goal, () => save(fields)))

  return { isIO, findSubscription, saveSubscription }
}
