import { PendingOrdersApi } from '@/api'
import { getPendingOrdersRevision, PendingOrderActions } from '@/store'
import { messageError } from '../io/messageError'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'

export const usePendingOrderIO = () => {
  const { isIO, runIO } = useIO(messageError)
  const appStore = useAppStore()

  const fetchPendingOrdersIO = () => {
    const askedIn = getPendingOrdersRevision(appStore.getState())
    return runIO(PendingOrdersApi.fetchPendingOrders, {
      store: (orders) => PendingOrderActions.setPendingOrders({ orders, askedIn }),
    })
  }

  return { isIO, fetchPendingOrdersIO }
}
