import { isPlannedAmountOpen, useAppSelector, usePortfolioMoney, usePortfolioMoneyIO } from '@/hooks'
import { AnalyticService, formatMoney, frequencyPeriod, pluralize } from '@/services'
import {
  getPortfolio,
  getPortfolioDirectDebitSubscriptions,
  getPortfolioOnboardingProgress,
  getPortfolioOpenBankingPayments,
  getPortfolioQuickStart,
  isLumpSum,
  isQuickStartActive,
  isTransferAwaited,
} from '@/store'
import { getDaysBeforePayment, hasPaid } from './getDaysBeforePayment'

interface Prompt {
  /** What it leads to. */
  kind: 'lumpSum' | 'savingsPlan'
  text: string
  onPress: () => unknown
  onClose?: () => unknown
}

const arrow = '\u00a0→'

/** What is left to do of the payment that the client planned with this portfolio, if anything. */
export const useSavingsPlanBanner = ({ portfolioId }: { portfolioId: number }): Prompt | undefined => {
  const { openAddFunds, openSavingsPlan } = usePortfolioMoney()
  const { updatePortfolioQuickStartIO, fetchQuickStartsIO } = usePortfolioMoneyIO()
  const quickStart = useAppSelector((state) => getPortfolioQuickStart(state, portfolioId))
  // Asked for again, a lump sum that is paid or on its way could be paid twice. The progress doesn't always tell: it
  // may wait for something else, or have been closed.
  const isPaid = useAppSelector(
    (state) =>
      Boolean(getPortfolio(state, portfolioId)?.first_topup) ||
      isTransferAwaited(state, portfolioId) ||
      getPortfolioOnboardingProgress(state, portfolioId).state === 'TOPUP_VERIFYING',
  )
  const isAmountOpen = useAppSelector((state) => isPlannedAmountOpen(state, portfolioId))
  // In a selector the count moves on after midnight, with the next change of the store.
  const daysBeforePayment = useAppSelector((state) => {
    const savingsPlan =
      getPortfolioDirectDebitSubscriptions(state, portfolioId)[0] ??
      getPortfolioOpenBankingPayments(state, portfolioId)[0]
    const today = new Date()
    return savingsPlan && (hasPaid(savingsPlan, today) ? 0 : getDaysBeforePayment(savingsPlan, today))
  })

  const addLumpSum = () => {
    AnalyticService.trackEvent('ls_setup_in_portfolio_clicked')
    return openAddFunds(portfolioId)
  }
  const finishPlan = () => {
    AnalyticService.trackEvent('sp_finish_setup_clicked_banner')
    return openSavingsPlan({ portfolioId })
  }
  const close = async () => {
    const { error } = await updatePortfolioQuickStartIO({ portfolioId, quickstart: { status: 'FINISHED' } })
    if (!error) await fetchQuickStartsIO()
  }

  if (!isQuickStartActive(quickStart)) return undefined
  const amount = formatMoney(quickStart.amount)
  if (isLumpSum(quickStart))
    return isPaid
      ? undefined
      : { kind: 'lumpSum', text: `Finish adding a lump sum of ${amount}${arrow}`, onPress: addLumpSum }
  if (daysBeforePayment === undefined) {
    const plan = isAmountOpen ? '' : ` of ${amount} ${frequencyPeriod(quickStart.frequency)}${arrow}`
    return { kind: 'savingsPlan', text: `Finish setting up Savings plan${plan}`, onPress: finishPlan }
  }
  if (daysBeforePayment === 0) return undefined
  return {
    kind: 'lumpSum',
    text: `It's ${pluralize(daysBeforePayment, 'day')} before we take your first Savings plan payment. Do you want to invest a lump sum now?${arrow}`,
    onPress: addLumpSum,
    onClose: close,
  }
}
