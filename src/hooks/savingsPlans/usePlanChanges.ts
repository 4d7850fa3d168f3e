import type { Decimal, IOResult } from '@/api'
import { compare } from '@/services'
import type { RootState } from '@/store'
import { getPortfolioDirectDebitSubscriptions, getPortfolioOpenBankingPayments } from '@/store'
import type { Change } from '../io/changeNote'
import { runInTurn } from '../io/runInTurn'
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
 * Between its look and its request a form decides whether there is a plan. A second form of that portfolio, opened
 * while the first still waits, must not decide before the first has ended.
 */
export const takePlanTurn = <Result>(portfolioId: number, save: () => Promise<IOResult<Result>>) =>
  runInTurn({ kind: 'savings-plan-form', subject: portfolioId }, save)

/** What can be open of a portfolio's savings plan, and how the list of plans tells what became of it. */
export const usePlanChanges = () => {
  const { getState } = useAppStore()
  const { settleIO } = useIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()

  const lookAt = async (
    portfolioId: number,
    method: PlanMethod,
    isMade: (plans: { id: number; amount: Decimal; day_of_month: number | null }[]) => boolean,
  ) => {
    const { error } = await fetchSavingsPlanIO({ showError: false })
    return error ? { error } : { result: isMade(getPlans(getState(), portfolioId, method)) || undefined }
  }

  /** One note for both methods: a plan of either stands in the way of a second one. */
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

  /** Stops this plan, and one that was set up in its place elsewhere: whoever stops a plan wants no more payments. */
  const stopAll = async (
    plan: { id: number; portfolioId: number; method: PlanMethod },
    remove: (id: number) => Promise<IOResult<true>>,
  ): Promise<IOResult<true>> => {
    const outcome = await remove(plan.id)
    const [other] = getPlans(getState(), plan.portfolioId, plan.method)
    return outcome.error || !other || other.id === plan.id
      ? outcome
      : stopAll({ ...plan, id: other.id }, remove)
  }

  /**
   * To be awaited at each press that goes by the portfolio's plan; then the listed ones decide, also those made or
   * stopped elsewhere. An error: nobody can tell yet which there are. A toast has said so, and nothing is sent.
   */
  const settlePlans = async (portfolioId: number): ReturnType<typeof settleIO<SetUp, true>> => {
    const earlier = await settleIO(setUp(portfolioId))
    if (earlier.error) return earlier
    const { error } = await fetchSavingsPlanIO()
    return error ? { error: { ...error, meta: { isUnsettled: true } } } : earlier
  }

  return { setUp, stop, stopAll, settlePlans }
}
