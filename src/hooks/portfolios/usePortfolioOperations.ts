import type { Decimal, PortfolioChanges } from '@/api'
import { AnalyticService, AppsFlyerService, NotificationService } from '@/services'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioIO } from './usePortfolioIO'

type Of<Fields> = Fields & { portfolioId: number }

/** Changes of a portfolio after which its panels may say something else. */
export const usePortfolioOperations = () => {
  const { isIO: isPortfolioIO, updatePortfolioIO } = usePortfolioIO()
  const { fetchPanelsIO } = useNotificationIO()

  const update = async ({ portfolioId, ...data }: Of<PortfolioChanges>) => {
    const outcome = await updatePortfolioIO({ portfolioId, data })
    if (!outcome.error) fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId }, { showError: false })
    return outcome
  }

  const changeAutoInvestStatus = async (change: Of<{ is_autoinvest_enabled: boolean }>) => {
    if ((await update(change)).error) return
    if (!change.is_autoinvest_enabled) return NotificationService.showSuccess('AutoInvest deactivated')
    NotificationService.showSuccess('AutoInvest activated')
    AnalyticService.trackEvent('autoinvest_activated')
    AppsFlyerService.logEvent('autoinvest_activated')
  }

  /** The cash that AutoInvest leaves alone. */
  const setMinAutoInvestAmount = (change: Of<{ min_autoinvest_amount: Decimal }>) => update(change)

  return { isPortfolioIO, changeAutoInvestStatus, setMinAutoInvestAmount }
}
