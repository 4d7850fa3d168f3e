/*
 * Reloads the portfolio and then reports the step as done, so the flow moves on after the fetch
 * has finished.
 */
import { useAppDispatch, useFlowReport, useRequestFetch } from '@/hooks'
import { NotificationService, session } from '@/services'
import { fetchPortfolioIO } from '@/store'
import { useSinglePress } from '@/ui'

export const useAutoInvestOff = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('AutoInvestOffScreen')
  const { isLoading, setRequestStatus } = useRequestFetch()

  const leave = async () => {
    // The watch has to begin before the wait. Its function is asked afterwards, and if the client
    // signed out in between, nothing more is reported or shown.
    const isSignedOut = session.watch()
    setRequestStatus('fetch')
    await dispatch(fetchPortfolioIO({ portfolioId }))
    if (isSignedOut()) return
    setRequestStatus(report('next') ? 'success' : 'error')
    NotificationService.showSuccess('AutoInvest deactivated')
  }

  // Shared by "Close" and "Continue", so that a press on both counts once.
  return { isLoading, handleContinue: useSinglePress(leave) }
}
