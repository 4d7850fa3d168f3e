import type { AppDispatch, RootState } from '@/store'
import { getPromoNotificationsAgreedAtLogin, isAuthorized, NotificationActions } from '@/store'
import { logout } from './useAuthIO'

/**
 * Before a sign-in or a sign-up: signs out whoever has stopped halfway on this phone, such as before the second
 * factor. Nobody waits for the platform to hear of it.
 */
export const endLastSession = () => (dispatch: AppDispatch, getState: () => RootState) => {
  if (!isAuthorized(getState())) return
  // The client who signs in now has ticked this box, so it outlives the sign-out of the last one.
  const isAgreed = getPromoNotificationsAgreedAtLogin(getState())
  logout()
  dispatch(NotificationActions.setPromoNotificationsAgreedAtLogin(isAgreed))
}
