import type { RootState } from '../types'
import { followsFigures } from './keys'

export const getCache = ({ network }: RootState, url: string) => network.cache[url]

export const getIOBatchStatus = ({ network }: RootState, key: string) => network.IOBatchStatus[key]

export const getLastFetchedAt = ({ network }: RootState, key: string) =>
  network.IOBatchStatus[key]?.lastFetchedAt

/** How often the last loads of that key have failed in a row. */
export const getBatchFailures = ({ network }: RootState, key: string) =>
  network.IOBatchStatus[key]?.failures ?? 0

export const getDataLoadedStatus = ({ network }: RootState) => network.isDataLoaded

export const isBatchRunning = (state: RootState, key: string) => {
  const batch = getIOBatchStatus(state, key)
  return Boolean(batch?.loading || batch?.refreshing)
}

export const isBatchOutdated = (state: RootState, key: string) =>
  Boolean(getIOBatchStatus(state, key)?.isOutdated)

/** When the data that a screen may show were loaded. Other figures are no reason to hide those that are there. */
export const getShownSince = (state: RootState, key: string) =>
  getIOBatchStatus(state, key)?.isOutdated === true ? undefined : getLastFetchedAt(state, key)

/** The portfolios whose figures the page of that key shows. */
export const getFollowedPortfolioIds = ({ portfolio }: RootState, key: string) =>
  portfolio.items.map(({ id }) => id).filter((id) => followsFigures(key, id))
