import type { IOResult, NewMandate, OpenBankingFields } from '@/api'
import { RecurringPaymentApi } from '@/api'
import { RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import { unsettledError } from '../io/unsettledError'
import { useIO } from '../io/useIO'
import { usePlanChanges } from './usePlanChanges'
import { useSavingsPlanIO } from './useSavingsPlanIO'

export const inForce: NewMandate = { status: 'successful', authorise_url: null }

export const useOpenBankingPaymentIO = () => {
  const { isIO, runOnceIO } = useIO(messageError)
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { setUp, stop, stopAll } = usePlanChanges()

  /** The caller has settled what was open, and knows that the portfolio has no plan. */
  const createPaymentIO = async (fields: OpenBankingFields): Promise<IOResult<NewMandate>> => {
    const { result, error } = await runOnceIO(() => RecurringPaymentApi.createOpenBankingPayment(fields), {
      ...setUp(fields.portfolio_id),
      asked: { method: 'OPEN_BANKING', amount: fields.amount },
      earlier: 'isSettled',
      // The answer holds no plan, and most often the bank has yet to agree: only the list ends the note.
      staysOpen: true,
      getError: unsettledError,
      pick: (answer): NewMandate | true => answer,
    })
    if (error) return { error }
    return { result: result === true ? inForce : result }
  }

  const removePaymentIO = ({ paymentId, portfolioId }: { paymentId: number; portfolioId: number }) =>
    stopAll({ id: paymentId, portfolioId, method: 'OPEN_BANKING' }, (id) =>
      runOnceIO(() => RecurringPaymentApi.removeOpenBankingPayment(id), {
        ...stop(portfolioId),
        asked: { method: 'OPEN_BANKING', id },
        earlier: 'isAmended',
        pick: () => true as const,
        store: () => RecurringPaymentActions.removeOpenBankingPayment({ id }),
        thenReload: fetchSavingsPlanIO,
      }),
    )

  return { isIO, createPaymentIO, removePaymentIO }
}
