import type { SignUp } from '@/api'
import { storeTokens } from '@/api'
import {
  AnalyticService,
  AppsFlyerService,
  CustomerIOService,
  FacebookService,
  onceSignedIn,
} from '@/services'
import { getClient, learn, NotificationActions } from '@/store'
import { endLastSession } from '../auth/endLastSession'
import { startUnasked } from '../flow/startUnasked'
import { useAppStore } from '../io/useAppStore'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { initClientAnalytics } from './initClientAnalytics'
import { signUpOnce } from './signUpGate'
import type { useClientIO } from './useClientIO'

const trackSignUp = () => {
  AppsFlyerService.logEvent('sign_up')
  AnalyticService.trackEvent('sign_up')
  FacebookService.logEvent('sign_up')
}

export const useSignUp = ({ createClientIO }: ReturnType<typeof useClientIO>) => {
  const { dispatch, getState } = useAppStore()
  const { updateNotificationIO } = useNotificationIO()

  /** AppsFlyer takes an event only once it has started, and starts only once it knows the client. */
  const reportSignUp = async (answeredId?: number) => {
    // Without an id the first answer was lost, and the client's record tells it.
    if (answeredId === undefined) await dispatch(learn(['client']))
    const id = answeredId ?? getClient(getState()).id
    if (id !== null) await initClientAnalytics(id)
    trackSignUp()
  }

  const signUp = async (fields: SignUp) => {
    dispatch(endLastSession())
    const { result } = await createClientIO(fields)
    if (!result?.access_token || !result.refresh_token) return
    // This box may have been ticked by somebody whose login was refused before.
    dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(false))
    if (!(await storeTokens(result))) return
    reportSignUp(result.id)
    CustomerIOService.identify(fields.email)

    const isPromoAgreed = fields.agreed_with_promo_notifications
    // An account without an id may have been opened by an earlier try, with another choice. Not waited for. The change
    // shows its own toast if it fails.
    if (isPromoAgreed || result.id === undefined)
      updateNotificationIO({ type: 'PROMO', enabled: isPromoAgreed })
    await new Promise<void>(onceSignedIn)
    dispatch(startUnasked({ flowName: 'client-new', parameters: { isPromoAgreed } }))
  }

  /** Signs up. The errors of the form's fields are in the store afterwards. */
  const createClient = (fields: SignUp) => signUpOnce(fields, () => signUp(fields))

  return { createClient }
}
