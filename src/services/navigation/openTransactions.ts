import { endOfMonth } from 'date-fns/endOfMonth'
import { startOfMonth } from 'date-fns/startOfMonth'
import type { TradeEvent } from '@/api'
import { parseDate } from '../format/dates'
import { navigationRef, push } from './navigation'

/** What the transactions are filtered by as they open. */
export interface TransactionFilters {
  portfolioId?: number
  securityId?: number
  transactionType?: string
  /** A key of `transformDate`. */
  date?: string
  /** ISO days or moments. */
  dateRange?: { from: string; to: string }
}

/**
 * Opens a new list on top. Going back to a list further down would leave a running journey, and show that list's old
 * filters.
 */
export const openTransactions = (filters: TransactionFilters) => {
  const isOpen = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === 'TransactionsScreen'
  if (!isOpen) push('Entities', 'TransactionsScreen', filters)
}

/** The filters that show the trades behind one marker of a chart. */
export const getTradeFilters = (events: TradeEvent[]): TransactionFilters => {
  const [first, last] = [events[0], events.at(-1)]
  if (!first || !last) return {}
  const type = first.type === 'BUY' ? 'purchases' : 'sales'
  return {
    dateRange: { from: first.date, to: last.date },
    transactionType: events.length > 1 ? undefined : type,
  }
}

/** The filters that show the income of the month in which this day lies. */
export const getIncomeFilters = (day: string): TransactionFilters => {
  const date = parseDate(day)
  return {
    transactionType: 'income',
    dateRange: date && { from: startOfMonth(date).toISOString(), to: endOfMonth(date).toISOString() },
  }
}
