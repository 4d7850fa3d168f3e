export { getNotifications, getPromoNotificationsAgreedAtLogin } from './selectors'
export { NotificationActions, reducer } from './slice'
