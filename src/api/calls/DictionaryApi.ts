import { api } from '../client/api'
import type { IncomeYield, OnboardingText, Options, TransferProvider } from '../records/content'
import type { BankRequisites } from '../records/money'

/** What the platform tells every client alike. */
export const DictionaryApi = {
  fetchOptions: () => api.record.get<Options>('/dicts/options/'),
  fetchTexts: () => api.list.get<OnboardingText[]>('/dicts/pages/onboarding_texts/'),
  fetchYields: () => api.list.get<IncomeYield[]>('/portfolio/income_yields/'),
  /** Where manual transfers go. */
  fetchRequisites: () => api.record.get<BankRequisites>('/topups/bank/'),
  fetchTransfersProviders: () => api.list.get<TransferProvider[]>('/nominees-transfers/providers/'),
}
