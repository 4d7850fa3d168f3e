import { useAppStore, useFlowReport, usePortfolioMoneyIO } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getPortfolioQuickStart, isQuickStartActive, learn } from '@/store'

/** What follows once a plan of either method is gone. */
export const usePlanStopped = (screen: 'StopMonthlyPaymentScreen' | 'StopRecurringPaymentScreen') => {
  const { dispatch, getState } = useAppStore()
  const { isIO, updatePortfolioQuickStartIO, fetchQuickStartsIO } = usePortfolioMoneyIO()
  const report = useFlowReport(screen)

  /** Ends the quick start, which would keep asking the client to finish the plan. Answers whether none is active. */
  const endQuickStart = async (portfolioId: number) => {
    if (!(await dispatch(learn(['quickStarts'])))) return false
    if (!isQuickStartActive(getPortfolioQuickStart(getState(), portfolioId))) return true
    const { error } = await updatePortfolioQuickStartIO(
      { portfolioId, quickstart: { status: 'FINISHED' } },
      { showError: false },
    )
    if (!error) fetchQuickStartsIO()
    return !error
  }

  const finish = async (portfolioId: number, message: string) => {
    const isSignedOut = session.watch()
    const isEnded = await endQuickStart(portfolioId)
    if (isSignedOut()) return
    NotificationService.showSuccess(message)
    report('next')
    // The plan itself is stopped, so the client reads of the success before the second try.
    if (!isEnded && !(await endQuickStart(portfolioId)) && !isSignedOut())
      NotificationService.showLoadError('Your plan is stopped, but you may still see a reminder to set it up')
  }

  return { isFinishing: isIO, finish }
}
