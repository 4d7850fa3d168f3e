import { api } from '../client/api'
import type { Decimal, Id } from '../records/common'
import type {
  DirectDebitSubscription,
  MandateStatus,
  NewMandate,
  OpenBankingPayment,
  RecurringPayments,
} from '../records/money'

export interface DirectDebitFields {
  id?: Id
  /** The portfolio. */
  goal: Id
  amount: Decimal
  day_of_month: number | string
  enable_autoinvest?: boolean
}

export type OpenBankingFields = Pick<OpenBankingPayment, 'portfolio_id' | 'amount' | 'frequency'> & {
  day_of_month?: number | string | null
  start_day_week?: number | string | null
  is_confirm: boolean
  enable_autoinvest: boolean
  /** The app's own link to which the bank sends the client back. */
  return_uri: string
}

/** Savings plans. */
export const RecurringPaymentApi = {
  getOpenBankingPayments: () => api.maybeEmpty.get<RecurringPayments>('/recurring-payments/'),
  createDirectDebit: (fields: DirectDebitFields) =>
    api.recordIfAny.post<DirectDebitSubscription>('/direct-debit/subscriptions/', fields),
  updateDirectDebit: (id: Id, fields: Partial<DirectDebitFields>) =>
    api.recordIfAny.patch<DirectDebitSubscription>(`/direct-debit/subscriptions/${id}/`, fields),
  removeDirectDebit: (id: Id) => api.delete(`/direct-debit/subscriptions/${id}/`),
  createOpenBankingPayment: (fields: OpenBankingFields) =>
    api.record.post<NewMandate>('/open-banking/recurring/', fields),
  getMandateStatus: (mandateId: Id) =>
    api.record.get<MandateStatus>(`/open-banking/recurring/mandates/${mandateId}/`),
  removeOpenBankingPayment: (id: Id) => api.delete(`/open-banking/recurring/${id}/`),
}
