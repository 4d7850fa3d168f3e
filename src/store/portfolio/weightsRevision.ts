import type { Portfolio } from '@/api'
import type { PortfolioState } from './state'

type Saves = Pick<PortfolioState, 'weightsSavedIn'>

export const getRevision = ({ weightsSavedIn }: Saves) => Math.max(0, ...Object.values(weightsSavedIn))

/** Whether the client has saved target weights since the answer was asked for, so that it knows nothing of them. */
export const isOutdated = (state: Saves, portfolioId: number, askedIn = getRevision(state)) =>
  (state.weightsSavedIn[portfolioId] ?? 0) > askedIn

/** An outdated record would hold up trading until the next load. */
export const withSavedWeights = (state: Saves, portfolios: Portfolio[], askedIn?: number) =>
  portfolios.some(({ id }) => isOutdated(state, id, askedIn))
    ? portfolios.map((portfolio) =>
        isOutdated(state, portfolio.id, askedIn) ? { ...portfolio, weights_setup_needed: false } : portfolio,
      )
    : portfolios
