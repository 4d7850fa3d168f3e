import type { Portfolio, Wrapper } from '@/api'
import type { EntitiesRoutes } from '@/services'
import type { RootState } from '@/store'
import { getFeature, getVisiblePortfolios } from '@/store'

type Direction = EntitiesRoutes['MoveCashPortfolioScreen']['action']

/** Cash never leaves an ISA or a pension by a move. */
const canMove = (from: Wrapper, to: Wrapper, isPensionOpen: boolean) =>
  from === to || (from === 'GIA' && (to === 'ISA' || isPensionOpen))

/** The other portfolios that cash can come from, or go to. A new list each time. */
export const getMoveCandidates = (state: RootState, current: Portfolio, action: Direction) => {
  const isPensionOpen = Boolean(getFeature(state, 'gia-to-sipp-transfers'))
  return getVisiblePortfolios(state).filter((other) => {
    const [from, to] = action === 'move_in' ? [other, current] : [current, other]
    return other.id !== current.id && canMove(from.regulatory_type, to.regulatory_type, isPensionOpen)
  })
}
