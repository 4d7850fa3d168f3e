import { RecurringPaymentApi } from '@/api'
import { RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import { useIO } from '../io/useIO'

export const useSavingsPlanIO = () => {
  const { isIO, runIO } = useIO(messageError)

  /** All plans of the client, of both kinds. */
  const fetchSavingsPlanIO = () =>
    runIO(RecurringPaymentApi.getOpenBankingPayments, {
      pick: ({ open_banking, direct_debit }) => ({
        openBankingPayments: open_banking ?? [],
        directDebitSubscriptions: direct_debit ?? [],
      }),
      store: ({ openBankingPayments, directDebitSubscriptions }) => [
        RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments }),
        RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions }),
      ],
    })

  return { isIO, fetchSavingsPlanIO }
}
