import type { LoginRequest } from '@/api'
import type { PushData, PushNotification, PushPresentation } from '@/device'
import { crash } from '@/device'

/** When a push has no text, Android keeps its data in `remoteMessage`. */
export const getNotificationData = ({ data, remoteMessage }: PushNotification) => data ?? remoteMessage?.data

/** The login on another device that the push asks this client to allow. */
export const getLoginRequest = (data: PushData = {}) => {
  const request = data['2fa']
  if (typeof request !== 'string') return request as Partial<LoginRequest> | undefined
  try {
    return JSON.parse(request) as Partial<LoginRequest>
  } catch (error) {
    crash.addBreadcrumb({ category: 'push', message: 'parse notification' })
    crash.captureException(error)
    return undefined
  }
}

/** How a push shows that arrives while the app is open, maybe under a web page. */
export const getPresentation = (
  data: PushData | undefined,
  isFullyAuthorized: boolean,
  isCovered: boolean,
): PushPresentation => {
  // The app itself shows these. A login that waits for an answer must not expire unseen.
  if (data && ('2fa' in data || 'handle' in data))
    return { showAlert: isCovered && isFullyAuthorized && '2fa' in data, playSound: true, setBadge: false }
  return { showAlert: isFullyAuthorized, playSound: isFullyAuthorized, setBadge: true }
}
