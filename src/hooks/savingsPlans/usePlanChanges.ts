import type { Decimal, IOResult } from '@/api'
import { compare } from '@/services'
import type { RootState } from '@/store'
import { getPortfolioDirectDebitSubscriptions, getPortfolioOpenBankingPayments } from '@/store'
import type { Change } from '../io/changeNote'
import { runInTurn } from '../io/runInTurn'
import { settleAndLoad } from '../io/settleAndLoad'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useSavingsPlanIO } from './useSavingsPlanIO'

export type PlanMethod = 'DD' | 'OPEN_BANKING'

interface SetUp {
  method: PlanMethod
  amount: Decimal
  day?: number
}

export const getPlans = (state: RootState, portfolioId: number, method: PlanMethod) =>
  method === 'DD'
    ? getPortfolioDirectDebitSubscriptions(state, portfolioId)
    : getPortfolioOpenBankingPayments(state, portfolioId)

/**
 * Lets the forms of one portfolio save one after another. Each first finds out whether there is a plan: a second
 * form, opened while the first still waits for its answer, would otherwise find none and add another.
 */
export const takePlanTurn = <Result>(portfolioId: number, save: () => Promise<IOResult<Result>>) =>
  runInTurn({ kind: 'savings-plan-form', subject: portfolioId }, save)

/**
 * The changes of a portfolio's savings plan that may be left without an answer, and how the list of plans tells what
 * became of them.
 */
export const usePlanChanges = () => {
  const { getState } = useAppStore()
  const { settleIO } = useIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()

  const lookAt = async (
    portfolioId: number,
    method: PlanMethod,
    isMade: (plans: { id?: number; amount: Decimal; day_of_month: number | null }[]) => boolean,
  ) => {
    const { error } = await fetchSavingsPlanIO({ showError: false })
    return error ? { error } : { result: isMade(getPlans(getState(), portfolioId, method)) || undefined }
  }

  /** The set-up of a plan. Both methods share one note, since a portfolio has only one plan. */
  const setUp = (portfolioId: number): Omit<Change<SetUp, true>, 'onMade'> => ({
    kind: 'savings-plan',
    subject: portfolioId,
    look: ({ asked }) =>
      lookAt(portfolioId, asked.method, (plans) =>
        plans.some(
          ({ amount, day_of_month }) =>
            compare(amount, asked.amount) === 0 && (asked.day === undefined || day_of_month === asked.day),
        ),
      ),
  })

  const stop = (portfolioId: number): Change<{ method: PlanMethod; id: number }, true> => ({
    kind: 'savings-plan-stop',
    subject: portfolioId,
    look: ({ asked }) =>
      lookAt(portfolioId, asked.method, (plans) => plans.every(({ id }) => id !== asked.id)),
  })

  /** `settleAndLoad` for the savings plans. Await it at each press that depends on the portfolio's plan. */
  const settlePlans = (portfolioId: number, how?: { isRetry: boolean }) =>
    settleAndLoad([() => settleIO(setUp(portfolioId), how)], fetchSavingsPlanIO)

  /** Stops this plan, and one that was set up in its place elsewhere: whoever stops a plan wants no more payments. */
  const stopAll = async (
    plan: { id?: number; portfolioId: number; method: PlanMethod },
    remove: (id: number) => Promise<IOResult<true>>,
  ): Promise<IOResult<true>> => {
    const { id, portfolioId, method } = plan
    // The id of a plan that was just set up comes with the list.
    const { error } = await (id === undefined ? settlePlans(portfolioId) : remove(id))
    if (error) return { error }
    const [other] = getPlans(getState(), portfolioId, method)
    return !other || other.id === id ? { result: true } : stopAll({ ...plan, id: other.id }, remove)
  }

  return { setUp, stop, stopAll, settlePlans }
}
