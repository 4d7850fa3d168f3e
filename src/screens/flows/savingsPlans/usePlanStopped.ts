import { useAppStore, useFlowReport, usePortfolioMoneyIO } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getPortfolioQuickStart, isQuickStartActive } from '@/store'

/** What follows once a plan of either method is gone. */
export const usePlanStopped = (screen: 'StopMonthlyPaymentScreen' | 'StopRecurringPaymentScreen') => {
  const { getState } = useAppStore()
  const { isIO, updatePortfolioQuickStartIO, fetchQuickStartsIO } = usePortfolioMoneyIO()
  const report = useFlowReport(screen)

  const finish = async (portfolioId: number, message: string) => {
    const isSignedOut = session.watch()
    if (isQuickStartActive(getPortfolioQuickStart(getState(), portfolioId))) {
      const { error } = await updatePortfolioQuickStartIO({ portfolioId, quickstart: { status: 'FINISHED' } })
      if (!error) fetchQuickStartsIO()
    }
    if (isSignedOut()) return
    NotificationService.showSuccess(message)
    report('next')
  }

  return { isFinishing: isIO, finish }
}
