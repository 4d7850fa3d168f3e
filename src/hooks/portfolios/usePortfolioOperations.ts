import type { Decimal, PortfolioChanges } from '@/api'
import { AnalyticService, AppsFlyerService, compare, NotificationService } from '@/services'
import { useNotificationIO } from '../notifications/useNotificationIO'
import type { PortfolioUpdate } from './usePortfolioIO'
import { usePortfolioIO } from './usePortfolioIO'

type Of<Fields> = Fields & { portfolioId: number }

/** Changes of a portfolio after which its panels may say something else. */
export const usePortfolioOperations = () => {
  const { isIO: isPortfolioIO, updatePortfolioIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()

  const update = async (
    { portfolioId, ...data }: Of<PortfolioChanges>,
    isMade?: PortfolioUpdate['isMade'],
  ) => {
    const outcome = await updatePortfolioIO({ portfolioId, data, isMade })
    if (!outcome.error) fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }, { showError: false })
    return outcome
  }

  const changeAutoInvestStatus = async (change: Of<{ is_autoinvest_enabled: boolean }>) => {
    // Without an answer the switch must not say "OFF" while the cash is being invested.
    const { error } = await update(
      change,
      (held) => held.is_autoinvest_enabled === change.is_autoinvest_enabled,
    )
    if (error) return
    if (!change.is_autoinvest_enabled) return NotificationService.showSuccess('AutoInvest deactivated')
    NotificationService.showSuccess('AutoInvest activated')
    AnalyticService.trackEvent('autoinvest_activated')
    AppsFlyerService.logEvent('autoinvest_activated')
  }

  /** The cash that AutoInvest leaves alone. */
  const setMinAutoInvestAmount = (change: Of<{ min_autoinvest_amount: Decimal }>) =>
    update(change, (held) => compare(held.min_autoinvest_amount, change.min_autoinvest_amount) === 0)

  return { isPortfolioIO, changeAutoInvestStatus, setMinAutoInvestAmount }
}
