import type { Decimal, Portfolio } from '@/api'
import { leaveTunnels, navigate, SystemSheetService } from '@/services'
import type { FlowRequest } from '@/store'
import {
  getClient,
  getPortfolio,
  getPortfolioQuickStart,
  getQuickStarts,
  isClientNotCompleted,
  isManaged,
  isQuickStartActive,
  isSIPP,
  NavigationActions,
  PortfolioActions,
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

  const openAddFunds = (portfolioId: number) => {
    const portfolio = getPortfolio(getState(), portfolioId)
    if (!checkApproval(portfolioId) || !portfolio) return
    afterPensionNotice(portfolio, () => {
      // The chooser starts journeys of its own: screens of another must not wait below it.
      leaveTunnels()
      navigate('Entities', 'TransferTypeScreen', { portfolioId })
    })
  }

  const openPlan = ({ portfolioId, amount }: PlanRequest, kind: PlanKind) => {
    const state = getState()
    const portfolio = getPortfolio(state, portfolioId)
    if (!checkApproval(portfolioId) || !portfolio) return
    if (portfolio.weights_setup_needed) SystemSheetService.present('HoldingsChangedSheet', { portfolioId })
    else if (kind.hasPlan(state, portfolioId)) dispatch(NavigationActions.setFlow(kind.planFlow))
    else if (isManaged(portfolio) && !isFunded(state, portfolio))
      SystemSheetService.present(kind.fundFirstSheet, { portfolio })
    else {
      const hasQuickStart = isQuickStartActive(getPortfolioQuickStart(state, portfolioId))
      afterPensionNotice(portfolio, () =>
        SystemSheetService.present(kind.promotionSheet, { portfolio, amount, hasQuickStart }),
      )
    }
  }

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

  /** A client who is still registering may note a plan for later. */
  const openSavingsPlan = ({ portfolioId }: { portfolioId: number }) => {
    const state = getState()
    if (!getPortfolio(state, portfolioId)) return
    if (isClientNotCompleted(getClient(state)) && !getQuickStarts(state)[portfolioId]) {
      dispatch(PortfolioActions.setDraftQuickStart({ quickStart: {} }))
      SystemSheetService.present('QuickStartSheet', { portfolioId })
    } else if (savesByOpenBanking(state, portfolioId)) openRecurringPayment({ portfolioId })
    else openDirectDebit({ portfolioId })
  }

  return { isIO, topup, openAddFunds, openDirectDebit, openRecurringPayment, openSavingsPlan }
}
