import { Platform } from 'react-native'
import type { PushNotification } from '@/device'
import { getLoginRequest, getNotificationData } from '@/hooks'
import { StoreService } from '@/services'
import { AuthActions, fetch2FARequestsIO, isFullyAuthorized } from '@/store'
import { handleDeepLink } from '../links/handleDeepLink'
import { uncoverRequest } from '../loginApproval/uncoverRequest'

/** Called when a push has arrived, which may ask the client to allow a login on another device. */
export const processNotificationReceive = (notification: PushNotification) => {
  const request = getLoginRequest(getNotificationData(notification))
  const store = StoreService.getStore()
  // Ignored while nobody is signed in: the question would be put to the next client who signs in.
  if (request && store && isFullyAuthorized(store.getState()))
    store.dispatch(AuthActions.set2FAConfirmationData({ data: request }))
}

/**
 * On Android any web page can open the app with data that pass for a tapped push. So a tap only says that a login may
 * wait: what the client reads about it comes from the platform.
 */
const loadRequest = (notification: PushNotification) => {
  const store = StoreService.getStore()
  if (getNotificationData(notification)?.['2fa'] && store && isFullyAuthorized(store.getState()))
    store.dispatch(fetch2FARequestsIO())
}

let lastId: string | undefined

/** The client has tapped a push. Tells whether it carries a link that is now followed. */
export const processNotificationResponse = (notification: PushNotification) => {
  const url = getNotificationData(notification)?.url
  const hasLink = typeof url === 'string' && url !== ''
  // Some phones tell twice of the tap that started the app.
  const isKnown = notification.id !== undefined && notification.id === lastId
  lastId = notification.id
  if (isKnown) return false
  if (Platform.OS === 'android') loadRequest(notification)
  else processNotificationReceive(notification)
  uncoverRequest()
  if (hasLink) handleDeepLink(url)
  return hasLink
}
