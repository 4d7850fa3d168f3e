import type { Portfolio } from '@/api'
import { AnalyticService, compare, NotificationService, watchShownScreen } from '@/services'
import { getPortfolio, getPresetsByType, isActive } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { afterPensionNotice } from '../money/usePortfolioMoney'
import { useProjection } from '../money/useProjection'
import type { Plan } from '../projections/plan'
import { usePortfolio } from './usePortfolio'

type Settings = Partial<Omit<Plan, 'one_off_payment'>>

/** Whether a record has every figure that was sent. */
const holds = (sent: Settings) => (portfolio: Portfolio) =>
  (Object.keys(sent) as (keyof Settings)[]).every((name) => compare(sent[name], portfolio[name]) === 0)

/** Saves the plan of a managed portfolio that is open already, and starts the payments that it names. */
export const usePortfolioSettings = () => {
  const { getState } = useAppStore()
  const { updatePortfolio } = usePortfolio()
  const { showDirectDebit, oneOffPaymentTopUp } = useProjection()

  const tellSaved = (before: Portfolio, { preset }: Plan) => {
    if (preset === before.preset) return NotificationService.showSuccess('Portfolio saved')
    NotificationService.showSuccess('Portfolio change request has been submitted')
    const presets = getPresetsByType(getState(), before.preset_type ?? 'GROWTH')
    AnalyticService.trackEvent('managed_portfolio_page_click', {
      step_description: 'new_available_portfolio_with_risk_level',
      new_preset_selected: presets.findIndex(({ id }) => id === preset),
      regulatory_type: before.regulatory_type,
    })
  }

  const startPayments = (before: Portfolio, { one_off_payment: oneOffPayment, monthly_deposit }: Plan) => {
    const amounts = {
      portfolioId: before.id,
      monthlyDepositFromUser: monthly_deposit || undefined,
      monthlyDepositFromPortfolio: before.monthly_deposit ?? undefined,
    }
    if (oneOffPayment && compare(oneOffPayment, 0) > 0)
      return afterPensionNotice(before, () => oneOffPaymentTopUp({ ...amounts, oneOffPayment }))
    const isChanged = monthly_deposit && compare(monthly_deposit, before.monthly_deposit) !== 0
    return isChanged && showDirectDebit(amounts)
  }

  /** Answers whether the plan was saved. */
  const updatePortfolioSettings = async ({ portfolioId, data }: { portfolioId: number; data: Plan }) => {
    const before = getPortfolio(getState(), portfolioId)
    if (!before) return false
    const hasMovedOn = watchShownScreen()
    const { one_off_payment: _, monthly_deposit, ...settings } = data
    // Once money is in, only a savings plan changes the monthly amount.
    const changes = isActive(before) ? settings : { ...settings, monthly_deposit }
    const { error } = await updatePortfolio({ portfolioId, data: changes, isMade: holds(changes) })
    if (error) return false

    tellSaved(before, data)
    // A payment doesn't follow a client who has gone elsewhere meanwhile.
    if (!hasMovedOn()) await startPayments(before, data)
    return true
  }

  return { updatePortfolioSettings }
}
