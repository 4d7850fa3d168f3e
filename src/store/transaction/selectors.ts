import type { RootState } from '../types'
import type { TransactionFilter, TransactionListName } from './slice'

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
export const getAnsweredPages = (state: RootState, list: TransactionListName, query: TransactionFilter) => {
  const pages = state.transaction[list]
  return pages.query && isSameQuery(pages.query, query) ? pages : undefined
}

const getFilters = ({ portfolio_id, security_id, types, period, date_from, date_to }: TransactionFilter) =>
  JSON.stringify(
    [portfolio_id, security_id, types, ...(period ? [period] : [date_from, date_to])].map(
      (value) => value ?? [],
    ),
  )

/** Whether two queries ask for the same list, of whatever page. */
export const isSameQuery = (one: TransactionFilter = {}, other: TransactionFilter = {}) =>
  getFilters(one) === getFilters(other)
