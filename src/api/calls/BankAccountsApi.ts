import { api } from '../client/api'
import { upload } from '../client/upload'
import type { Check } from '../records/client'
import type { Decimal, Id } from '../records/common'
import type { BankLinkStatus, BankRequest, ClientBankAccount, PaymentStatus } from '../records/money'

type Numbers = Pick<ClientBankAccount, 'sort_code' | 'account_number'>

interface NewPayment {
  /** The portfolio. */
  goal_id: Id
  bank_account_id: Id
  /** The app's own link to which the bank sends the client back. */
  redirect_uri: string
  amount: Decimal
}

export const BankAccountsApi = {
  getBankAccounts: () => api.list.get<ClientBankAccount[]>('/bank-accounts/'),
  /** Those linked through open banking. */
  getTrueLayerAccounts: () => api.list.get<ClientBankAccount[]>('/bank-accounts/?isTrueLayer=1'),
  createBankAccount: (fields: Numbers) => api.recordIfAny.post<ClientBankAccount>('/bank-accounts/', fields),
  updateBankAccount: (id: Id, fields: Partial<Numbers>) =>
    api.recordIfAny.patch<ClientBankAccount>(`/bank-accounts/${id}/`, fields),
  setNominatedBankAccount: (id: Id) => api.post(`/bank-accounts/${id}/nominate/`),
  uploadFile: (id: Id, uri: string) =>
    upload(api, 'post', `/bank-accounts/${id}/files/`, {
      uri,
      part: 'bank_statement',
      getName: (extension) => `${id}.${extension}`,
    }),
  checkBankAccountStatus: (id: Id) =>
    api.record.get<Check>(`/id-check/gbg-authentication-bank-account/status/${id}/`),

  setupBank: (fields: { redirect_uri: string }) =>
    api.record.post<BankRequest>('/open-banking/data/', fields),
  getSetupBankStatus: (requestId: Id) => api.record.get<BankLinkStatus>(`/open-banking/data/${requestId}/`),
  /** Whether the bank takes instant payments. */
  checkBankAccount: (id: Id) =>
    api.get(`/open-banking/bank_account/check/?bank_account_id=${id}&provider_capability=PAYMENTS`),
  createInstantPayment: (fields: NewPayment) =>
    api.record.post<BankRequest>('/open-banking/payments/', fields),
  getInstantPaymentStatus: (id: Id) => api.record.get<PaymentStatus>(`/open-banking/payments/${id}/`),
}
