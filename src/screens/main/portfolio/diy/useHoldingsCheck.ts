import type { Portfolio } from '@/api'
import { useAppStore } from '@/hooks'
import { SystemSheetService } from '@/services'
import { getPortfolioSecurities, whenKnown } from '@/store'

/**
 * Whether the portfolio can be traded as a whole: it must hold ETFs, and these must be the ones that the client
 * has set weights for. If not, a sheet says why.
 */
export const useHoldingsCheck = ({ id: portfolioId, weights_setup_needed }: Portfolio) => {
  const { dispatch, getState } = useAppStore()

  const check = () => {
    if (getPortfolioSecurities(getState(), portfolioId).length === 0) {
      SystemSheetService.present('RestrictionsSheet', {})
      return false
    }
    if (weights_setup_needed) SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
    return !weights_setup_needed
  }
  // An order also goes by which ETFs can be traded.
  return () => dispatch(whenKnown(['holdings', 'securities'], check, { portfolioId }))
}
