import type { PlanMethod } from '@/hooks'
import { getPlans } from '@/hooks'
import { AppsFlyerService, trackPlanInterest } from '@/services'
import type { RootState } from '@/store'
import { getClient, getPortfolio } from '@/store'

/** Tracks an event of a portfolio. False when the store doesn't know it, and nothing is tracked. */
const track = (name: string, state: RootState, portfolioId: number, method: PlanMethod) => {
  const portfolio = getPortfolio(state, portfolioId)
  if (!portfolio) return false
  trackPlanInterest(name, portfolio, { payment_method: method })
  return true
}

export const trackPlanSubmitted = (state: RootState, portfolioId: number, method: PlanMethod) =>
  track('sp_setup_form_submitted', state, portfolioId, method)

export const trackPlanSetUp = (state: RootState, portfolioId: number, method: PlanMethod) => {
  if (!track('sp_setup_success_popup', state, portfolioId, method)) return false
  // The plan is missing when the list couldn't be loaded.
  const [plan] = getPlans(state, portfolioId, method)
  AppsFlyerService.logEvent('sp_setup_success_popup', {
    af_revenue: plan?.amount,
    af_currency: 'GBP',
    af_order_id: plan?.id,
    af_payment_type: method,
    af_transaction_status: 'success',
    af_customer_user_id: getClient(state).id,
  })
  return true
}
