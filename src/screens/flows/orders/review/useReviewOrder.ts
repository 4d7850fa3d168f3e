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

    // What is left to invest, also of the proceeds of a sale, and whether that has ended AutoInvest.
    fetchPortfoliosIO()
    setRequestStatus(report('next') ? 'success' : 'error')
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
