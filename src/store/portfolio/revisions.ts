import type { Portfolio } from '@/api'
import type { PortfolioState } from './state'

type Changes = Pick<PortfolioState, 'weightsSavedIn' | 'displayChangedIn' | 'sharingChangedIn'>

export const getRevision = ({ weightsSavedIn, displayChangedIn, sharingChangedIn }: Changes) =>
  Math.max(
    0,
    ...Object.values(weightsSavedIn),
    ...Object.values(displayChangedIn),
    ...Object.values(sharingChangedIn),
  )

/** Whether the client has saved target weights since the answer was asked for, so that it knows nothing of them. */
export const isOutdated = (state: Changes, portfolioId: number, askedIn = getRevision(state)) =>
  (state.weightsSavedIn[portfolioId] ?? 0) > askedIn

const isMoved = (state: Changes, portfolioId: number, askedIn: number) =>
  (state.displayChangedIn[portfolioId] ?? 0) > askedIn

const isSwitched = (state: Changes, portfolioId: number, askedIn: number) =>
  (state.sharingChangedIn[portfolioId] ?? 0) > askedIn

/** A record that was asked for since the link was switched tells how that has ended. */
export const settleSharing = (
  state: PortfolioState,
  portfolios: Portfolio[],
  askedIn = getRevision(state),
) => {
  for (const { id } of portfolios) if (!isSwitched(state, id, askedIn)) delete state.unknownSharing[id]
}

/** Until the next load, an outdated record would hold up trading, put a moved portfolio back, or hide a public link. */
export const withOwnChanges = (
  state: Changes & Pick<PortfolioState, 'items'>,
  portfolios: Portfolio[],
  askedIn = getRevision(state),
) => {
  const isChanged = ({ id }: Portfolio) =>
    isOutdated(state, id, askedIn) || isMoved(state, id, askedIn) || isSwitched(state, id, askedIn)
  // The list itself is kept where it can be: the cached answer is the same one, and is stored once.
  if (!portfolios.some(isChanged)) return portfolios
  return portfolios.map((portfolio) => {
    const { id, display, share_url, weights_setup_needed } = portfolio
    const own = state.items.find((item) => item.id === id)
    return {
      ...portfolio,
      display: isMoved(state, id, askedIn) && own ? own.display : display,
      share_url: isSwitched(state, id, askedIn) && own ? own.share_url : share_url,
      weights_setup_needed: !isOutdated(state, id, askedIn) && weights_setup_needed,
    }
  })
}
