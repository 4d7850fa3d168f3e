import { crash } from '@/device'
import { CustomerIOService, NotificationService, session } from '@/services'
import type { RootState } from '@/store'
import { getClient, getFeature, isClientBusiness, learn, loadCompany, loadSignificantControls } from '@/store'
import { logoutFor } from '../auth/askToLogOut'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { PushNotificationService } from '../push/PushNotificationService'
import { initClientAnalytics } from './initClientAnalytics'
import type { useClientIO } from './useClientIO'

const closedAccount = 'This account is closed. Please contact us if you have any questions.'

/** Why this client can't stay signed in. */
const getLogoutReason = ({ state, email }: RootState['client']['content']) => {
  if (state === 'CLOSED') return 'Closed client'
  return email ? undefined : 'Empty client'
}

/** A text that changes whenever `initializeClient` has to run. Empty until the client's record has come. */
export const getClientIdentity = (state: RootState) => {
  const client = getClient(state)
  return client.id === null ? '' : `${client.id} ${getLogoutReason(client)}`
}

export const useInitializeClient = ({ fetchPromocodeStatusIO }: ReturnType<typeof useClientIO>) => {
  const { dispatch, getState } = useAppStore()
  const { runLoad } = useIO()

  const loadPromocode = async () => {
    const isSignedOut = session.watch()
    await dispatch(learn(['features']))
    if (!isSignedOut() && getFeature(getState(), 'promocode')) await fetchPromocodeStatusIO()
  }

  const loadBusiness = () =>
    Promise.all([runLoad(loadCompany, undefined), runLoad(loadSignificantControls, undefined)])

  /** Tells the outside services who the client is, and loads what depends on the client's record. */
  const initializeClient = async () => {
    const client = getClient(getState())
    const { id, email, reference } = client
    if (id === null) return
    initClientAnalytics(id)
    if (email) CustomerIOService.identify(email)
    crash.setUser({ reference: reference ?? '', id: String(id) })

    const reason = getLogoutReason(client)
    if (client.state === 'CLOSED') NotificationService.showError(closedAccount)
    if (reason) return logoutFor(reason)
    // Not waited for: the phone may take its time to find its token.
    PushNotificationService.registerDeviceAsync()
    await Promise.all([loadPromocode(), isClientBusiness(client) && loadBusiness()])
  }

  return { initializeClient }
}
