import { api } from '../client/api'
import type { Day, Decimal, Id } from '../records/common'
import type { TransactionPage } from '../records/money'
import type { Security } from '../records/securities'
import { toPounds } from './toPounds'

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
  moveCashBetweenPortfolios: ({
    amount,
    ...fields
  }: {
    transfer_from: Id
    transfer_to: Id
    amount: Decimal
  }) => api.post('transactions/move_cash/', { ...fields, amount: toPounds(amount) }),
  fetchTransactionSecurities: () => api.list.get<Security[]>('securities/by_transactions/'),
}
