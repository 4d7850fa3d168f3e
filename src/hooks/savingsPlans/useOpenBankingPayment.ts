import type { IOResult, OpenBankingFields } from '@/api'
import { waitForReload } from '@/services'
import { getPortfolioOpenBankingPayments } from '@/store'
import { getChangeNote } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { hasDirectDebit } from '../money/fundingRules'
import { useAutoInvestReload } from './useAutoInvestReload'
import type { NewPlan } from './useOpenBankingPaymentIO'
import { useOpenBankingPaymentIO } from './useOpenBankingPaymentIO'
import { takePlanTurn, usePlanChanges } from './usePlanChanges'
import { useSavingsPlanIO } from './useSavingsPlanIO'

export const useOpenBankingPayment = () => {
  const appStore = useAppStore()
  const { createPaymentIO } = useOpenBankingPaymentIO()
  const { fetchSavingsPlanIO } = useSavingsPlanIO()
  const { setUp, settlePlans } = usePlanChanges()
  const reloadAutoInvest = useAutoInvestReload()
  const { isIO, whileBusy } = useIO()

  const getPlan = (portfolioId: number) =>
    getPortfolioOpenBankingPayments(appStore.getState(), portfolioId)[0]

  /**
   * Loads the plans, and answers whether the portfolio has one. If it has, the note of its set-up isn't needed any
   * more.
   */
  const findPayment = async (portfolioId?: number) => {
    const { error } = await fetchSavingsPlanIO()
    if (portfolioId === undefined || !getPlan(portfolioId)) return false
    if (!error) getChangeNote(appStore, setUp(portfolioId)).end()
    return true
  }

  const create = async (fields: OpenBankingFields): Promise<IOResult<NewPlan>> => {
    const portfolioId = fields.portfolio_id
    const earlier = await settlePlans(portfolioId, { isRetry: true })
    if (earlier.error) return earlier

    if (getPlan(portfolioId) || hasDirectDebit(appStore.getState(), portfolioId))
      return { result: { status: 'has_plan' } }

    const outcome = await createPaymentIO(fields)
    const reload = outcome.result && fields.enable_autoinvest ? reloadAutoInvest(portfolioId) : undefined
    // The next screen tells of both, and can't do without the plan.
    if (outcome.result?.status === 'successful')
      await Promise.all([waitForReload(reload), getPlan(portfolioId) ?? findPayment(portfolioId)])
    return outcome
  }

  /** Never adds a second plan, also when the client has agreed at the bank and returns to the form. */
  const createPayment = (fields: OpenBankingFields) =>
    whileBusy(takePlanTurn(fields.portfolio_id, () => create(fields)))

  return { isIO, createPayment, findPayment }
}
