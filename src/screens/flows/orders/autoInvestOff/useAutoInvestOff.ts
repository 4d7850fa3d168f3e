import { useAppDispatch, useBackBlocker, useFlowReport, useRequestFetch } from '@/hooks'
import { NotificationService, session } from '@/services'
import { fetchPortfolioIO } from '@/store'
import { useSinglePress } from '@/ui'

export const useAutoInvestOff = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('AutoInvestOffScreen')
  const { isLoading, setRequestStatus } = useRequestFetch()
  // Behind this screen lies the review of an order that is placed.
  useBackBlocker()

  const leave = async () => {
    const isSignedOut = session.watch()
    setRequestStatus('fetch')
    await dispatch(fetchPortfolioIO({ portfolioId }))
    if (isSignedOut()) return
    setRequestStatus(report('next') ? 'success' : 'error')
    NotificationService.showSuccess('AutoInvest deactivated')
  }

  // Two controls do the same: together they count as one.
  return { isLoading, handleContinue: useSinglePress(leave) }
}
