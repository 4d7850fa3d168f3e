import { PendingOrdersApi } from '@/api'
import { getPendingOrdersRevision, PendingOrderActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export const useOrderList = () => {
  const { isIO, runIO } = useIO(messageError)
  const { getState } = useAppStore()

  const loadOrders = ({ showError }: Load = {}) => {
    const askedIn = getPendingOrdersRevision(getState())
    return runIO(PendingOrdersApi.fetchPendingOrders, {
      showError,
      store: (orders) => PendingOrderActions.setPendingOrders({ orders, askedIn }),
    })
  }

  return { isIO, loadOrders }
}
