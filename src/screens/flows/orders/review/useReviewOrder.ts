import { useAppSelector, useFlowReport, usePendingOrderIO, usePortfolioIO, useRequestFetch } from '@/hooks'
import { AnalyticService, NotificationService } from '@/services'
import { getSecurities } from '@/store'
import { useReviewedOrder } from './useReviewedOrder'

export const useReviewOrder = ({ orderId }: { orderId: number }) => {
  const pendingOrder = useReviewedOrder(orderId)
  const securities = useAppSelector(getSecurities)
  const { isLoading, setRequestStatus } = useRequestFetch()
  const { submitPendingOrderIO } = usePendingOrderIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const report = useFlowReport('ReviewOrderScreen')

  const handleConfirm = async () => {
    setRequestStatus('fetch')
    const outcome = await submitPendingOrderIO({ orderId })
    if (outcome === 'restricted')
      report('FAILED', { restrictionType: pendingOrder?.scope === 'SECURITY' ? 'SECURITY' : 'PORTFOLIO' })
    if (outcome !== 'placed') return setRequestStatus('error')

    const isShown = report('next')
    setRequestStatus(isShown ? 'success' : 'error')
    // A sale may have ended AutoInvest: the next screen says so and loads it, but not for a client who has left.
    if (pendingOrder?.type === 'BUY' || !isShown) fetchPortfoliosIO()
    AnalyticService.trackEvent('pending_orders_submitted')
    NotificationService.showSuccess('Order submitted successfully')
  }

  return {
    isRebalancing: pendingOrder?.type === 'REBALANCE',
    isLoading,
    pendingOrder,
    securities,
    handleConfirm,
  }
}
