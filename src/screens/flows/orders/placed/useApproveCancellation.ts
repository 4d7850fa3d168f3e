import { useFlowReport, usePendingOrderIO, useRequestFetch } from '@/hooks'
import { NotificationService, session } from '@/services'
import { isTradingWindowTime } from './tradingWindow'
import { useCancelWindow } from './useCancelWindow'

export const useApproveCancellation = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('ApproveCancellationScreen')
  const { cancelPendingOrdersIO } = usePendingOrderIO()
  const { isLoading, setRequestStatus } = useRequestFetch()
  const { isHoliday } = useCancelWindow()

  const handleCancelOrders = async () => {
    const isSignedOut = session.watch()
    setRequestStatus('fetch')
    const { error } = await cancelPendingOrdersIO({ portfolioId })
    if (!error) {
      const isShown = report('next')
      setRequestStatus(isShown ? 'success' : 'error')
      // A client who has left before the answer is told by a toast.
      if (!isShown && !isSignedOut()) NotificationService.showSuccess('Orders have been cancelled')
      return
    }
    setRequestStatus('error')
    const isBlocked = error.code === 'blocked_cancelling'
    // Any other failure has nothing to do with the trading run: the client stays and can press again.
    if (isBlocked || (!isHoliday && isTradingWindowTime(new Date())))
      report('FAILED', { errorMessage: isBlocked ? error.message : undefined })
  }

  return { isLoading, handleCancelOrders }
}
