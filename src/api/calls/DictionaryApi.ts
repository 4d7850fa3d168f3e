import { api } from '../client/api'
import type { OnboardingText, Options, TransferProvider } from '../records/content'
import type { BankRequisites } from '../records/money'

/** What the platform tells every client alike. */
export const DictionaryApi = {
  fetchOptions: () => api.record.get<Options>('/dicts/options/'),
  fetchTexts: () => api.list.get<OnboardingText[]>('/dicts/pages/onboarding_texts/'),
  /** Nobody says what form they have, and no screen reads them. */
  fetchYields: () => api.get('/portfolio/income_yields/'),
  /** Where manual transfers go. */
  fetchRequisites: () => api.record.get<BankRequisites>('/topups/bank/'),
  fetchTransfersProviders: () => api.list.get<TransferProvider[]>('/nominees-transfers/providers/'),
}
