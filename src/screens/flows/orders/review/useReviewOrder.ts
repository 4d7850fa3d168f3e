/*
 * Gives the review screen its order and the handler that submits it. A confirm passes from the
 * request status through the submission to a report to the flow.
 */
import {
  getOrderRestriction,
  getOrderSecurityId,
  useAppSelector,
  useFlowReport,
  usePendingOrderIO,
  useRequestFetch,
} from '@/hooks'
import { getSecurities } from '@/store'
import { useReviewedOrder } from './useReviewedOrder'

export const useReviewOrder = ({ orderId }: { orderId: number }) => {
  const pendingOrder = useReviewedOrder(orderId)
  const securities = useAppSelector(getSecurities)
  const { isLoading, setRequestStatus } = useRequestFetch()
  const { submitPendingOrderIO } = usePendingOrderIO()
  const report = useFlowReport('ReviewOrderScreen')

  const handleConfirm = async () => {
    if (!pendingOrder) return
    setRequestStatus('fetch')
    const { error } = await submitPendingOrderIO(pendingOrder)
    // An accepted order still ends in 'error' if the report returns nothing truthy.
    if (!error) return setRequestStatus(report('next') ? 'success' : 'error')
    setRequestStatus('error')
    // Only an error that maps to a restriction is reported; others just set the status.
    const restrictionType = getOrderRestriction(error.code, getOrderSecurityId(pendingOrder))
    if (restrictionType) report('FAILED', { restrictionType })
  }

  return {
    isRebalancing: pendingOrder?.type === 'REBALANCE',
    isLoading,
    pendingOrder,
    securities,
    handleConfirm,
  }
}
