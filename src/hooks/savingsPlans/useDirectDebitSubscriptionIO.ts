import type { DirectDebitFields } from '@/api'
import { RecurringPaymentApi } from '@/api'
import { fetchPortfolioIO, RecurringPaymentActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppDispatch } from '../io/useAppDispatch'
import { useIO } from '../io/useIO'
import { usePlanChanges } from './usePlanChanges'
import { useSavingsPlanIO } from './useSavingsPlanIO'

/** Each answer is stored as it is: a list that can't be loaded after it must not offer the same again. */
export const useDirectDebitSubscriptionIO = () => {
  const { isIO, runOnceIO } = useIO(messageError)
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { setUp, stop, stopAll } = usePlanChanges()
  const dispatch = useAppDispatch()

  /** A managed portfolio names what is paid in each month, and its form starts from that. */
  const reload = (portfolioId: number) =>
    Promise.all([fetchSavingsPlanIO(), dispatch(fetchPortfolioIO({ portfolioId }))])

  /** Changes the plan that has this id, or creates one. The caller has settled what was open, to know which. */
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
        store: (_, subscription) => RecurringPaymentActions.setDirectDebitSubscription({ subscription }),
        thenReload: () => reload(fields.goal),
      },
    )

  const removeSubscriptionIO = (plan: { id: number; goal: number }) =>
    stopAll({ id: plan.id, portfolioId: plan.goal, method: 'DD' }, (id) =>
      runOnceIO(() => RecurringPaymentApi.removeDirectDebit(id), {
        ...stop(plan.goal),
        asked: { method: 'DD', id },
        earlier: 'isAmended',
        pick: () => true as const,
        store: () => RecurringPaymentActions.removeDirectDebitSubscription({ id }),
        thenReload: () => reload(plan.goal),
      }),
    )

  return { isIO, saveSubscriptionIO, removeSubscriptionIO }
}
