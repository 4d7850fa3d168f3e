import { getOrderRestriction, useFlowReport, usePendingOrderIO, useRequestFetch } from '@/hooks'

type NewOrder = Parameters<ReturnType<typeof usePendingOrderIO>['createPendingOrderIO']>[0]

/** Has the order drawn up, for the client to review. */
export const useCreateOrder = () => {
  const report = useFlowReport('BuySellScreen')
  const { createPendingOrderIO } = usePendingOrderIO()
  const { isLoading, setRequestStatus } = useRequestFetch()

  /** `endsAutoInvest`: the order is a sale, with which the platform will switch AutoInvest off. */
  const createOrder = async (fields: NewOrder, { endsAutoInvest }: { endsAutoInvest: boolean }) => {
    setRequestStatus('fetch')
    const { result: order, error } = await createPendingOrderIO(fields)
    if (order)
      return setRequestStatus(report('next', { orderId: order.id, endsAutoInvest }) ? 'success' : 'error')
    setRequestStatus('error')
    const restrictionType = getOrderRestriction(error.code, fields.security_id)
    if (restrictionType) report('FAILED', { restrictionType })
  }

  return { isLoading, createOrder }
}
