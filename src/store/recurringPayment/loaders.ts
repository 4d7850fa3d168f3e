/*
 * Loads the client's savings plans with one request and splits the answer into the two lists of
 * the slice.
 */
import { RecurringPaymentApi } from '@/api'
import { createLoader } from '../loader'
import { RecurringPaymentActions } from './slice'

/** All plans of the client, of both kinds. */
export const loadSavingsPlans = createLoader(() => ({
  call: RecurringPaymentApi.getOpenBankingPayments,
  // A list missing from the answer becomes an empty one, which then replaces the plans stored
  // before.
  pick: ({ open_banking, direct_debit }) => ({
    openBankingPayments: open_banking ?? [],
    directDebitSubscriptions: direct_debit ?? [],
  }),
  store: ({ openBankingPayments, directDebitSubscriptions }) => [
    RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments }),
    RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions }),
  ],
}))
