import { useFlowReport, usePendingOrderIO, useRequestFetch } from '@/hooks'
import type { RestrictionType } from '@/services'

const getRestriction = (code: string, securityId?: number): RestrictionType | undefined => {
  if (code === 'withdrawal_exists') return 'WITHDRAWAL'
  if (code === 'unsettled_trades_exist') return 'UNSETTLED_TRADES'
  if (code === 'orders_exist') return securityId === undefined ? 'PORTFOLIO' : 'SECURITY'
  return undefined
}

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
    const restrictionType = getRestriction(error.code, fields.security_id)
    if (restrictionType) report('FAILED', { restrictionType })
  }

  return { isLoading, createOrder }
}
