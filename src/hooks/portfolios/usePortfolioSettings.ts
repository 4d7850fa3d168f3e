import type { Portfolio } from '@/api'
import { AnalyticService, compare, NotificationService, watchShownScreen } from '@/services'
import type { RootState } from '@/store'
import { getPresetsByType, isActive } from '@/store'
import { loadForPress } from '../io/loadForPress'
import { useAppStore } from '../io/useAppStore'
import { getRegularAmount, hasSavingsPlan } from '../money/fundingRules'
import { afterPensionNotice } from '../money/usePortfolioMoney'
import { useProjection } from '../money/useProjection'
import type { Plan } from '../projections/plan'
import { getTerm } from '../projections/plan'
import { useSavingsPlanIO } from '../savingsPlans/useSavingsPlanIO'
import { usePortfolio } from './usePortfolio'

type Settings = Partial<Omit<Plan, 'one_off_payment'>>

/**
 * The fields that the client has changed in the record that they saw. The others aren't sent, since they may be
 * outdated. Once there is a savings plan or money is in, the monthly amount is changed by the plan, not in the
 * record.
 */
const getChanges = (state: RootState, before: Portfolio, plan: Plan): Settings => {
  const names: (keyof Settings)[] = ['preset', 'term', 'target']
  if (!isActive(before)) names.push('initial_deposit')
  if (!hasSavingsPlan(state, before.id) && (!isActive(before) || plan.monthly_deposit === null))
    names.push('monthly_deposit')
  const held = { ...before, term: getTerm(before) }
  const changed = names.filter((name) => compare(plan[name], held[name]) !== 0)
  return Object.fromEntries(changed.map((name) => [name, plan[name]]))
}

interface SettingsUpdate {
  /** As the client saw it when they made their changes. */
  portfolio: Portfolio
  data: Plan
  /** The single payment is announced. On a pension that follows only once the client has read a notice. */
  onAnnounce?: () => void
}

/** Whether a record has every figure that was sent. */
const holds = (sent: Settings) => (portfolio: Portfolio) =>
  (Object.keys(sent) as (keyof Settings)[]).every((name) => compare(sent[name], portfolio[name]) === 0)

/** Saves the plan of a managed portfolio that is open already, and starts the payments that it names. */
export const usePortfolioSettings = () => {
  const { getState } = useAppStore()
  const { updatePortfolio } = usePortfolio()
  const { showDirectDebit, oneOffPaymentTopUp } = useProjection()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()

  const tellSaved = (before: Portfolio, { preset }: Plan, isWhole: boolean) => {
    const isPresetChanged = preset !== before.preset
    const message = isPresetChanged ? 'Portfolio change request has been submitted' : 'Portfolio saved'
    if (isWhole) NotificationService.showSuccess(message)
    else NotificationService.showInfo(`${message}, but your payments have not changed`)
    if (!isPresetChanged) return
    const presets = getPresetsByType(getState(), before.preset_type ?? 'GROWTH')
    AnalyticService.trackEvent('managed_portfolio_page_click', {
      step_description: 'new_available_portfolio_with_risk_level',
      new_preset_selected: presets.findIndex(({ id }) => id === preset),
      regulatory_type: before.regulatory_type,
    })
  }

  /** Gives a function that starts the payments which the client has changed, if any. */
  const getPayments = ({ portfolio: before, data, onAnnounce }: SettingsUpdate, changes: Settings) => {
    const { one_off_payment: oneOffPayment, monthly_deposit } = data
    const isRegularChanged =
      !('monthly_deposit' in changes) && compare(monthly_deposit, getRegularAmount(getState(), before)) !== 0
    const amounts = {
      portfolioId: before.id,
      monthlyDepositFromUser: monthly_deposit ?? (isRegularChanged ? '0' : undefined),
      monthlyDepositFromPortfolio: before.monthly_deposit ?? undefined,
    }
    if (oneOffPayment && compare(oneOffPayment, 0) > 0)
      return () =>
        afterPensionNotice(before, () => oneOffPaymentTopUp({ ...amounts, oneOffPayment, onAnnounce }))
    return isRegularChanged ? () => showDirectDebit(amounts) : undefined
  }

  /** Answers whether the plan was saved. */
  const updatePortfolioSettings = async (settings: SettingsUpdate) => {
    const { portfolio, data } = settings
    const hasMovedOn = watchShownScreen()
    const getOwnChanges = () => getChanges(getState(), portfolio, data)
    // Loads the savings plans first. One that was set up on another device would go on paying, whatever the record
    // says.
    if ('monthly_deposit' in getOwnChanges() && (await loadForPress(fetchSavingsPlanIO)).error) return false
    const changes = getOwnChanges()
    const startPayments = getPayments(settings, changes)
    if (Object.keys(changes).length > 0) {
      const update = { portfolioId: portfolio.id, data: changes, isMade: holds(changes) }
      if ((await updatePortfolio(update)).error) return false
      // When the client has left the screen, the payments aren't started, and the toast says so.
      tellSaved(portfolio, data, !startPayments || !hasMovedOn())
    }
    if (!hasMovedOn()) await startPayments?.()
    return true
  }

  return { updatePortfolioSettings }
}
