import { api } from '../client/api'
import type { Day, Id } from '../records/common'
import type { TransactionPage } from '../records/money'
import type { Security } from '../records/securities'

export interface TransactionQuery {
  portfolio_id?: Id[]
  security_id?: Id[]
  types?: string[]
  date_from?: Day
  date_to?: Day
  /** `next` of the page before. */
  cursor?: string | null
}

export const TransactionApi = {
  fetchTransactions: (query: TransactionQuery) => api.record.get<TransactionPage>('/transactions/', query),
  /** Moves of ETFs. */
  fetchTransfers: (query: TransactionQuery) =>
    api.record.get<TransactionPage>('/security-transactions/', query),
  cancelTransaction: (id: Id) => api.delete(`transactions/${id}/`),
  /** This one call takes its pounds as a number. */
  moveCashBetweenPortfolios: (fields: { transfer_from: Id; transfer_to: Id; amount: number }) =>
    api.post('transactions/move_cash/', fields),
  fetchTransactionSecurities: () => api.list.get<Security[]>('securities/by_transactions/'),
}
