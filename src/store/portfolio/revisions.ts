import type { Portfolio } from '@/api'
import type { PortfolioState } from './state'

type Changes = Pick<PortfolioState, 'weightsSavedIn' | 'displayChangedIn'>

export const getRevision = ({ weightsSavedIn, displayChangedIn }: Changes) =>
  Math.max(0, ...Object.values(weightsSavedIn), ...Object.values(displayChangedIn))

/** Whether the client has saved target weights since the answer was asked for, so that it knows nothing of them. */
export const isOutdated = (state: Changes, portfolioId: number, askedIn = getRevision(state)) =>
  (state.weightsSavedIn[portfolioId] ?? 0) > askedIn

const isMoved = (state: Changes, portfolioId: number, askedIn: number) =>
  (state.displayChangedIn[portfolioId] ?? 0) > askedIn

/** An outdated record would hold up trading, or put a moved portfolio back, until the next load. */
export const withOwnChanges = (
  state: Changes & Pick<PortfolioState, 'items'>,
  portfolios: Portfolio[],
  askedIn = getRevision(state),
) => {
  const isChanged = ({ id }: Portfolio) => isOutdated(state, id, askedIn) || isMoved(state, id, askedIn)
  // The list itself is kept where it can be: the cached answer is the same one, and is stored once.
  if (!portfolios.some(isChanged)) return portfolios
  return portfolios.map((portfolio) => {
    const { id, display, weights_setup_needed } = portfolio
    const own = state.items.find((item) => item.id === id)
    return {
      ...portfolio,
      display: isMoved(state, id, askedIn) && own ? own.display : display,
      weights_setup_needed: !isOutdated(state, id, askedIn) && weights_setup_needed,
    }
  })
}
