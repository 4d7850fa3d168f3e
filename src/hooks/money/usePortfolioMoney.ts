import type { Decimal, Portfolio } from '@/api'
import { leaveTunnels, navigate, push, SystemSheetService } from '@/services'
import type { FlowRequest } from '@/store'
import {
  getClient,
  getPortfolio,
  getPortfolioQuickStart,
  isClientNotCompleted,
  isManaged,
  isQuickStartActive,
  isSIPP,
  NavigationActions,
  PortfolioActions,
  whenKnown,
} from '@/store'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePortfolioMoneyIO } from '../portfolios/usePortfolioMoneyIO'
import { hasDirectDebit, hasOpenBankingPayment, isFunded, savesByOpenBanking } from './fundingRules'
import { useApprovalCheck } from './useApprovalCheck'

interface PlanRequest {
  portfolioId: number
  /** What the client has typed already. */
  amount?: Decimal
}

/** What tells one kind of savings plan from the other. */
interface PlanKind {
  hasPlan: typeof hasDirectDebit
  planFlow: FlowRequest
  fundFirstSheet: 'NoFundsSheet' | 'PromoFirstPaymentSheet'
  promotionSheet: 'PromoSavingsPlanDDSheet' | 'PromoSavingsPlanTLSheet'
}

/** Before money goes into a pension the client reads about its tax relief. */
export const afterPensionNotice = (portfolio: Portfolio, onPress: () => void) =>
  isSIPP(portfolio) ? SystemSheetService.present('NetContributionSheet', { onPress }) : onPress()

/** Decides where each way of paying into a portfolio leads, by what holds when it is called. */
export const usePortfolioMoney = () => {
  const { dispatch, getState } = useAppStore()
  const checkApproval = useApprovalCheck()
  const { isIO, topupIO } = usePortfolioMoneyIO()
  const { fetchPanelsIO } = useNotificationIO()

  /** Announces a transfer that the client makes at the bank. */
  const topup = async ({ portfolioId, credit }: { portfolioId: number; credit: Decimal }) => {
    if (!checkApproval(portfolioId)) return
    await topupIO({ portfolioId, credit })
    await fetchPanelsIO({ scope: 'PORTFOLIO', portfolio_id: portfolioId })
  }

  /** An order that waits for the cash stays below, as the client has left it. */
  const openAddFunds = (portfolioId: number, { keepsOrder = false } = {}) =>
    dispatch(
      whenKnown(['client', 'portfolios'], () => {
        const portfolio = getPortfolio(getState(), portfolioId)
        if (!checkApproval(portfolioId) || !portfolio) return
        afterPensionNotice(portfolio, () => {
          if (keepsOrder) return push('Entities', 'TransferTypeScreen', { portfolioId })
          // The journey that has led here is done, so none of its screens may stay below.
          leaveTunnels()
          navigate('Entities', 'TransferTypeScreen', { portfolioId })
        })
      }),
    )

  const openPlan = ({ portfolioId, amount }: PlanRequest, kind: PlanKind) =>
    dispatch(
      whenKnown(['client', 'portfolios', 'savingsPlans'], () => {
        const state = getState()
        const portfolio = getPortfolio(state, portfolioId)
        if (!checkApproval(portfolioId) || !portfolio) return undefined
        if (portfolio.weights_setup_needed)
          return SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
        if (kind.hasPlan(state, portfolioId)) return dispatch(NavigationActions.setFlow(kind.planFlow))

        const hasQuickStart = isQuickStartActive(getPortfolioQuickStart(state, portfolioId))
        const promote = () =>
          afterPensionNotice(portfolio, () =>
            SystemSheetService.present(kind.promotionSheet, { portfolio, amount, hasQuickStart }),
          )
        const promoteOnceFunded = () =>
          isFunded(getState(), portfolio)
            ? promote()
            : SystemSheetService.present(kind.fundFirstSheet, { portfolio })
        return isManaged(portfolio) ? dispatch(whenKnown(['options'], promoteOnceFunded)) : promote()
      }),
    )

  const openDirectDebit = ({ portfolioId, amount }: PlanRequest) =>
    openPlan(
      { portfolioId, amount },
      {
        hasPlan: hasDirectDebit,
        planFlow: { flowName: 'money-direct-debit', parameters: { portfolioId, amount } },
        fundFirstSheet: 'NoFundsSheet',
        promotionSheet: 'PromoSavingsPlanDDSheet',
      },
    )

  const openRecurringPayment = ({ portfolioId, amount }: PlanRequest) =>
    openPlan(
      { portfolioId, amount },
      {
        hasPlan: hasOpenBankingPayment,
        planFlow: { flowName: 'money-recurring-payment-stop', parameters: { portfolioId } },
        fundFirstSheet: 'PromoFirstPaymentSheet',
        promotionSheet: 'PromoSavingsPlanTLSheet',
      },
    )

  /**
   * For a client who is still registering: the first press lets them plan payments for later, a further one leads to
   * the registration.
   */
  const notePlan = (portfolioId: number) => {
    if (isQuickStartActive(getPortfolioQuickStart(getState(), portfolioId))) return checkApproval(portfolioId)
    dispatch(PortfolioActions.setDraftQuickStart({ quickStart: {} }))
    return SystemSheetService.present('QuickStartSheet', { portfolioId })
  }

  const openFittingPlan = (portfolioId: number) =>
    savesByOpenBanking(getState(), portfolioId)
      ? openRecurringPayment({ portfolioId })
      : openDirectDebit({ portfolioId })

  const openSavingsPlan = ({ portfolioId }: { portfolioId: number }) =>
    dispatch(
      whenKnown(['client', 'portfolios'], () => {
        if (!getPortfolio(getState(), portfolioId)) return undefined
        return dispatch(
          isClientNotCompleted(getClient(getState()))
            ? whenKnown(['quickStarts'], () => notePlan(portfolioId))
            : whenKnown(['bankAccounts', 'savingsPlans'], () => openFittingPlan(portfolioId)),
        )
      }),
    )

  return { isIO, topup, openAddFunds, openDirectDebit, openRecurringPayment, openSavingsPlan }
}
