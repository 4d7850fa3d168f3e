import type { DirectDebitFields } from '@/api'
import { RecurringPaymentApi } from '@/api'
import { fetchPortfolioIO, loadSavingsPlans, RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'
import { usePlanChanges } from './usePlanChanges'

/** Each change is stored at once: when the reload fails, the app must not offer the same change again. */
export const useDirectDebitSubscriptionIO = () => {
  const { isIO, whileBusy, runOnceIO } = useIO(messageError)
  const { setUp, stop, stopAll } = usePlanChanges()
  const dispatch = useAppDispatch()

  /**
   * Reloads the plans and the portfolio: the record of a managed one holds the monthly payment with which its form
   * starts.
   */
  const reload = (portfolioId: number) =>
    Promise.all([dispatch(loadSavingsPlans()), dispatch(fetchPortfolioIO({ portfolioId }))])

  /** Changes the plan with this id, or creates one. The caller has awaited `settlePlans`, to know which is right. */
  const saveSubscriptionIO = ({ id, ...fields }: DirectDebitFields) =>
    runOnceIO(
      () =>
        id === undefined
          ? RecurringPaymentApi.createDirectDebit(fields)
          : RecurringPaymentApi.updateDirectDebit(id, { id, ...fields }),
      {
        ...setUp(fields.goal),
        asked: { method: 'DD', amount: fields.amount, day: Number(fields.day_of_month) },
        earlier: 'isSettled',
        pick: () => true as const,
        // What was sent stands for what the answer leaves out.
        store: (_, saved) =>
          RecurringPaymentActions.setDirectDebitSubscription({
            subscription: { ...fields, id, day_of_month: Number(fields.day_of_month), ...saved },
          }),
        thenReload: () => reload(fields.goal),
      },
    )

  const removeSubscriptionIO = (plan: { id?: number; goal: number }) =>
    whileBusy(
      stopAll({ id: plan.id, portfolioId: plan.goal, method: 'DD' }, (id) =>
        runOnceIO(() => RecurringPaymentApi.removeDirectDebit(id), {
          ...stop(plan.goal),
          asked: { method: 'DD', id },
          earlier: 'isAmended',
          pick: () => true as const,
          store: () => RecurringPaymentActions.removeDirectDebitSubscription({ id }),
          thenReload: () => reload(plan.goal),
        }),
      ),
    )

  return { isIO, saveSubscriptionIO, removeSubscriptionIO }
}
