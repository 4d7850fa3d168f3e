import { useState } from 'react'
import type { DirectDebitFields, IOResult } from '@/api'
import { compare } from '@/services'
import { getPortfolioDirectDebitSubscriptions } from '@/store'
import { useAppStore } from '../io/useAppStore'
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
  const [isIO, setIsIO] = useState(false)

  const save = async (fields: DirectDebitFields): Promise<Saved> => {
    const { goal, amount, day_of_month } = fields
    const earlier = await settlePlans(goal)
    if (earlier.error) return earlier

    const [plan] = getPortfolioDirectDebitSubscriptions(getState(), goal)
    if (!plan && hasOpenBankingPayment(getState(), goal)) return { result: 'other_plan' }
    const isDone =
      earlier.result &&
      plan &&
      compare(plan.amount, amount) === 0 &&
      plan.day_of_month === Number(day_of_month)
    if (!isDone) {
      const { error } = await saveSubscriptionIO({ ...fields, id: plan?.id ?? fields.id })
      if (error) return { error }
    }
    if (fields.enable_autoinvest) await reloadAutoInvest(goal)
    return { result: 'saved' }
  }

  /** Never adds a second plan: one that the portfolio has by now is changed, whatever the form knew. */
  const saveSubscription = (fields: DirectDebitFields) => {
    setIsIO(true)
    return takePlanTurn(fields.goal, () => save(fields)).finally(() => setIsIO(false))
  }

  return { isIO, saveSubscription }
}
