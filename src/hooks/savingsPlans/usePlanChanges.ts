import type { Decimal } from '@/api'
import { compare } from '@/services'
import type { RootState } from '@/store'
import { getPortfolioDirectDebitSubscriptions, getPortfolioOpenBankingPayments } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useSavingsPlanIO } from './useSavingsPlanIO'

export type PlanMethod = 'DD' | 'OPEN_BANKING'

const getPlans = (state: RootState, portfolioId: number, method: PlanMethod) =>
  method === 'DD'
    ? getPortfolioDirectDebitSubscriptions(state, portfolioId)
    : getPortfolioOpenBankingPayments(state, portfolioId)

/** What can be open of a portfolio's savings plan, and how the list of plans tells what became of it. */
export const usePlanChanges = () => {
  const { getState } = useAppStore()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()

  const lookAt = async (
    portfolioId: number,
    method: PlanMethod,
    isMade: (plans: { id: number; amount: Decimal }[]) => boolean,
  ) => {
    const { error } = await fetchSavingsPlanIO({ showError: false })
    return error ? { error } : { result: isMade(getPlans(getState(), portfolioId, method)) || undefined }
  }

  /** One note for both methods: a plan of either stands in the way of a second one. */
  const setUp = (
    portfolioId: number,
  ): Omit<Change<{ method: PlanMethod; amount: Decimal }, true>, 'onMade'> => ({
    kind: 'savings-plan',
    subject: portfolioId,
    look: ({ asked }) =>
      lookAt(portfolioId, asked.method, (plans) =>
        plans.some(({ amount }) => compare(amount, asked.amount) === 0),
      ),
  })

  const stop = (portfolioId: number): Change<{ method: PlanMethod; id: number }, true> => ({
    kind: 'savings-plan-stop',
    subject: portfolioId,
    look: ({ asked }) =>
      lookAt(portfolioId, asked.method, (plans) => plans.every(({ id }) => id !== asked.id)),
  })

  return { setUp, stop }
}
