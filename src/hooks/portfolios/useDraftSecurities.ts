import type { Decimal } from '@/api'
import { toNumber } from '@/services'
import type { DraftSecurity } from '@/store'
import { arePortfolioSecuritiesLoaded, getPortfolio, getPortfolioSecurities } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePortfolioSecuritiesIO } from './usePortfolioSecuritiesIO'

/** "12.50" -> "12.5", as the fields write it. */
const toText = (weight: Decimal | null) => String(toNumber(weight))

export const useDraftSecurities = ({ portfolioId }: { portfolioId: number }) => {
  const { getState } = useAppStore()
  const { fetchPortfolioSecuritiesIO } = usePortfolioSecuritiesIO()

  /**
   * The portfolio's weights, for editing. After a change of the holdings the client sets them anew.
   *
   * Null when the holdings can't be loaded, which a toast has said. Nothing may start then: saving replaces all
   * targets, also those that the draft knows nothing of.
   */
  const makeDraftPortfolio = async (): Promise<DraftSecurity[] | null> => {
    if (!arePortfolioSecuritiesLoaded(getState(), portfolioId))
      await fetchPortfolioSecuritiesIO({ portfolioId })
    if (!arePortfolioSecuritiesLoaded(getState(), portfolioId)) return null

    const startsAtZero = getPortfolio(getState(), portfolioId)?.weights_setup_needed
    return getPortfolioSecurities(getState(), portfolioId).map(
      ({ security_id, target_weight, current_weight }) => ({
        security_id,
        draft_weight: startsAtZero ? '0' : toText(target_weight),
        target_weight: toText(target_weight),
        current_weight: toText(current_weight),
        draft: false,
      }),
    )
  }

  return { makeDraftPortfolio }
}
