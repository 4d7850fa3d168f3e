import { useAppDispatch, useFlowReport, usePendingOrderIO } from '@/hooks'
import { NotificationService, session } from '@/services'
import { fetchPortfolioIO } from '@/store'
import { isTradingWindowTime } from './tradingWindow'
import { useCancelWindow } from './useCancelWindow'

export const useApproveCancellation = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('ApproveCancellationScreen')
  const { isIO, cancelPendingOrdersIO } = usePendingOrderIO()
  const { isHoliday } = useCancelWindow()

  const handleCancelOrders = async () => {
    const startedIn = session.current()
    const { error } = await cancelPendingOrdersIO({ portfolioId })
    if (!error) {
      await dispatch(fetchPortfolioIO({ portfolioId }))
      // Who has left before the answer learns it where they are now.
      if (!report('next') && session.current() === startedIn)
        NotificationService.showSuccess('Orders have been cancelled')
      return
    }
    const isBlocked = error.code === 'blocked_cancelling'
    // Any other failure has nothing to do with the trading run: the client stays and can press again.
    if (isBlocked || (!isHoliday && isTradingWindowTime(new Date())))
      report('FAILED', { errorMessage: isBlocked ? error.message : undefined })
  }

  return { isIO, handleCancelOrders }
}
