import { api } from '../client/api'
import type { BankRequisites, IncomeYield, OnboardingText, Options, TransferProvider } from '../records'

/** What the platform tells every client alike. */
export const DictionaryApi = {
  fetchOptions: () => api.get<Options>('/dicts/options/'),
  fetchTexts: () => api.get<OnboardingText[]>('/dicts/pages/onboarding_texts/'),
  fetchYields: () => api.get<IncomeYield[]>('/portfolio/income_yields/'),
  /** Where manual transfers go. */
  fetchRequisites: () => api.get<BankRequisites>('/topups/bank/'),
  fetchTransfersProviders: () => api.get<TransferProvider[]>('/nominees-transfers/providers/'),
}
