import type { Portfolio } from '@/api'
import { useAppStore, usePortfolioSecuritiesIO } from '@/hooks'
import { SystemSheetService, watchShownScreen } from '@/services'
import { arePortfolioSecuritiesLoaded, getPortfolioSecurities } from '@/store'

/**
 * Whether the portfolio can be traded as a whole: it must hold ETFs, and these must be the ones that the client
 * has set weights for. If not, a sheet says why; if they can't be loaded, a toast.
 */
export const useHoldingsCheck = ({ id: portfolioId, weights_setup_needed }: Portfolio) => {
  const { getState } = useAppStore()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  return async () => {
    if (!arePortfolioSecuritiesLoaded(getState(), portfolioId)) {
      const hasMovedOn = watchShownScreen()
      const { error } = await fetchPortfolioSecuritiesIO({ portfolioId })
      if (error || hasMovedOn()) return false
    }
    if (getPortfolioSecurities(getState(), portfolioId).length === 0) {
      SystemSheetService.present('RestrictionsSheet', {})
      return false
    }
    if (weights_setup_needed) SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
    return !weights_setup_needed
  }
}
