import type { DateRange, TransactionFilters } from '@/services'
import { parseDate, toBackendPeriod } from '@/services'
import type { TransactionListQuery } from '@/store'
import { periodOptions, transactionTypeOptions } from './filterOptions'

/** Each list holds one value at most. */
export interface FiltersState {
  transaction_type: string[]
  date: string[]
  portfolio: number[]
  security: number[]
  /** Takes the place of `date`. */
  date_range?: DateRange
}

export type FilterKey = Exclude<keyof FiltersState, 'date_range'>

const toList = (id?: number) => (id === undefined ? [] : [id])

/** Drops a value that no chip offers: it would filter the list unseen, and couldn't be reset. */
const toOffered = (given: string | undefined, options: { value: string }[]) =>
  options.map(({ value }) => value).filter((value) => value === given)

/** The filters may come from a link, where anything can stand for a date. */
export const toFiltersState = (given: TransactionFilters = {}): FiltersState => {
  const [from, to] = [parseDate(given.dateRange?.from), parseDate(given.dateRange?.to)]
  return {
    transaction_type: toOffered(given.transactionType, transactionTypeOptions),
    date: toOffered(given.date, periodOptions),
    portfolio: toList(given.portfolioId),
    security: toList(given.securityId),
    date_range: from && to && { from, to },
  }
}

export const toTransactionQuery = (filters: FiltersState): TransactionListQuery => ({
  portfolio_id: filters.portfolio,
  security_id: filters.security,
  types: filters.transaction_type,
  ...(filters.date_range ? toBackendPeriod(filters.date_range) : { period: filters.date[0] }),
})
