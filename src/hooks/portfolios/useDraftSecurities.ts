import type { Decimal } from '@/api'
import { toNumber } from '@/services'
import type { DraftSecurity } from '@/store'
import { getPortfolio, getPortfolioSecurities } from '@/store'
import { useAppStore } from '../io/useAppStore'

/** "12.50" -> "12.5", as the fields write it. */
const toText = (weight: Decimal | null) => String(toNumber(weight))

export const useDraftSecurities = ({ portfolioId }: { portfolioId: number }) => {
  const { getState } = useAppStore()

  /** The portfolio's weights, for editing. After a change of the holdings the client sets them anew. */
  const makeDraftPortfolio = (): DraftSecurity[] => {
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
