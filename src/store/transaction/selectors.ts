import type { RootState } from '../types'
import type { TransactionListName, TransactionListQuery } from './slice'

export const getTransactions = (state: RootState) => state.transaction.transactions.items
export const getTransfers = (state: RootState) => state.transaction.transfers.items
export const getTransactionSecurities = (state: RootState) => state.transaction.securities

export const getTransaction = (state: RootState, id: number) =>
  getTransactions(state).find((transaction) => transaction.id === id) ?? null

/** The last id for which that analytics event was sent. */
export const getEventId = (state: RootState, event: string) => state.transaction.events[event]

/** The filters that the client has last asked that list for; the stored rows may still be those of others. */
export const getLatestQuery = (state: RootState, list: TransactionListName) =>
  state.transaction.latestQueries[list]

/** What is stored of that list, if it answers this query. */
export const getAnsweredPages = (
  state: RootState,
  list: TransactionListName,
  query: TransactionListQuery,
) => {
  const pages = state.transaction[list]
  return pages.query && isSameQuery(pages.query, query) ? pages : undefined
}

/** An empty filter is none. The days of a named period change from one day to the next. */
const getFilters = ({ cursor: _, ...filters }: TransactionListQuery) =>
  JSON.stringify(
    Object.entries(filters)
      .filter(([name, value]) => String(value ?? '') && !(filters.period && name.startsWith('date_')))
      .sort(),
  )

/** Whether two queries ask for the same list, of whatever page. */
export const isSameQuery = (one: TransactionListQuery = {}, other: TransactionListQuery = {}) =>
  getFilters(one) === getFilters(other)
