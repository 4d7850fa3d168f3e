import type { Client } from '@/api'
import { crash } from '@/device'
import { CustomerIOService, session } from '@/services'
import { getFeature, isClientBusiness } from '@/store'
import { logoutFor } from '../auth/askToLogOut'
import { useCompanyIO } from '../company/useCompanyIO'
import { useAppStore } from '../io/useAppStore'
import { PushNotificationService } from '../push/PushNotificationService'
import { useSignificantControlIO } from '../significantControl/useSignificantControlIO'
import { initClientAnalytics } from './initClientAnalytics'
import type { useClientIO } from './useClientIO'

type ClientIO = ReturnType<typeof useClientIO>

/** Why this client can't stay signed in. */
const getLogoutReason = ({ state, email }: Client) => {
  if (state === 'CLOSED') return 'Closed client'
  return email ? undefined : 'Empty client'
}

const identify = ({ id, email, reference }: Client) => {
  initClientAnalytics(id)
  if (email) CustomerIOService.identify(email)
  crash.setUser({ reference: reference ?? '', id: String(id) })
}

export const useInitializeClient = ({ fetchClientIO, fetchPromocodeStatusIO }: ClientIO) => {
  const appStore = useAppStore()
  const { fetchCompanyIO } = useCompanyIO()
  const { fetchSignificantControlsIO } = useSignificantControlIO()

  const loadPromocode = async (flags: Promise<unknown>) => {
    const isSignedOut = session.watch()
    await flags
    const isWanted = !isSignedOut() && getFeature(appStore.getState(), 'promocode')
    if (isWanted) await fetchPromocodeStatusIO()
  }

  const loadClient = async () => {
    const { result: client } = await fetchClientIO()
    if (!client) return
    identify(client)

    const reason = getLogoutReason(client)
    if (reason) return logoutFor(reason)
    // Not waited for: the phone may take its time to find its token.
    PushNotificationService.registerDeviceAsync()
    if (isClientBusiness(client)) await Promise.all([fetchCompanyIO(), fetchSignificantControlsIO()])
  }

  /** Loads the client's record and what depends on it. `flags` settles once the feature flags are there. */
  const initializeClient = async (flags: Promise<unknown> = Promise.resolve()) => {
    await Promise.all([loadClient(), loadPromocode(flags)])
  }

  return { initializeClient }
}
