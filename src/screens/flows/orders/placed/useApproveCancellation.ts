import { useState } from 'react'
import { useAppSelector, useFlowReport, usePendingOrderIO, useRequestFetch } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getPortfolioPendingOrders } from '@/store'
import { isTradingWindowTime } from './tradingWindow'
import { useCancelWindow } from './useCancelWindow'

export const useApproveCancellation = ({ portfolioId }: { portfolioId: number }) => {
  const report = useFlowReport('ApproveCancellationScreen')
  const { cancelPendingOrdersIO } = usePendingOrderIO()
  const { isLoading, setRequestStatus } = useRequestFetch()
  const { isHoliday } = useCancelWindow()
  const waiting = useAppSelector((state) => getPortfolioPendingOrders(state, portfolioId))
  // The page may stay open while they are carried out.
  const [orders] = useState(waiting)

  const handleCancelOrders = async () => {
    const isSignedOut = session.watch()
    setRequestStatus('fetch')
    const { result: isCancelled, error } = await cancelPendingOrdersIO({ portfolioId, orders })
    if (!error) {
      const isShown = report(isCancelled ? 'next' : 'changed')
      setRequestStatus(isShown ? 'success' : 'error')
      if (isSignedOut()) return
      if (!isCancelled) NotificationService.showInfo('Orders have been carried out or cancelled already')
      // A client who has left before the answer is told by a toast.
      else if (!isShown) NotificationService.showSuccess('Orders have been cancelled')
      return
    }
    setRequestStatus('error')
    const isBlocked = error.code === 'blocked_cancelling'
    // Any other failure has nothing to do with the trading run: the client stays and can press again.
    if (isBlocked || (!isHoliday && isTradingWindowTime(new Date())))
      report('FAILED', { errorMessage: isBlocked ? error.message : undefined })
  }

  return { isGone: waiting.length === 0 && !isLoading, isLoading, handleCancelOrders }
}
