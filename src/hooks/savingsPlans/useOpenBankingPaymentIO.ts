import type { IOResult, NewMandate, OpenBankingFields } from '@/api'
import { RecurringPaymentApi } from '@/api'
import { RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import { unsettledError } from '../io/unsettledError'
import { useIO } from '../io/useIO'
import { usePlanChanges } from './usePlanChanges'
import { useSavingsPlanIO } from './useSavingsPlanIO'

/** "has_plan": the portfolio has one. Whether the client has agreed to it at the bank, the list of plans can't tell. */
export type NewPlan = NewMandate | { status: 'has_plan' }

export const useOpenBankingPaymentIO = () => {
  const { isIO, runOnceIO } = useIO(messageError)
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { setUp, stop, stopAll } = usePlanChanges()

  /** Creates a plan. The caller has awaited `settlePlans`, and knows that the portfolio has none. */
  const createPaymentIO = async (fields: OpenBankingFields): Promise<IOResult<NewPlan>> => {
    const { result, error } = await runOnceIO(() => RecurringPaymentApi.createOpenBankingPayment(fields), {
      ...setUp(fields.portfolio_id),
      asked: { method: 'OPEN_BANKING', amount: fields.amount },
      earlier: 'isSettled',
      // The answer holds no plan, since the client usually still has to agree at the bank. Only the list of plans
      // tells when there is one.
      staysOpen: true,
      getError: unsettledError,
      pick: (answer): NewMandate | true => answer,
    })
    if (error) return { error }
    return { result: result === true ? { status: 'has_plan' } : result }
  }

  const removePaymentIO = ({ paymentId, portfolioId }: { paymentId: number; portfolioId: number }) =>
    stopAll({ id: paymentId, portfolioId, method: 'OPEN_BANKING' }, (id) =>
      runOnceIO(() => RecurringPaymentApi.removeOpenBankingPayment(id), {
        ...stop(portfolioId),
        asked: { method: 'OPEN_BANKING', id },
        earlier: 'isAmended',
        pick: () => true as const,
        store: () => RecurringPaymentActions.removeOpenBankingPayment({ id }),
        thenReload: () => fetchSavingsPlanIO(),
      }),
    )

  return { isIO, createPaymentIO, removePaymentIO }
}
