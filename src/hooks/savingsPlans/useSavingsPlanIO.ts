import { RecurringPaymentApi } from '@/api'
import { RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export const useSavingsPlanIO = () => {
  const { isIO, runIO } = useIO(messageError)

  /** All plans of the client, of both kinds. */
  const fetchSavingsPlanIO = ({ showError }: Load = {}) =>
    runIO(RecurringPaymentApi.getOpenBankingPayments, {
      showError,
      pick: ({ open_banking, direct_debit }) => ({
        openBankingPayments: open_banking ?? [],
        directDebitSubscriptions: direct_debit ?? [],
      }),
      store: ({ openBankingPayments, directDebitSubscriptions }) => [
        RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments }),
        RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions }),
        RecurringPaymentActions.setLoaded(),
      ],
    })

  return { isIO, fetchSavingsPlanIO }
}
