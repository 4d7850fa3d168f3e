import type { RootState } from '../types'

export const getNotifications = (state: RootState) => state.notification.notifications

export const getPromoNotificationsAgreedAtLogin = (state: RootState) =>
  state.notification.promoNotificationsAgreedAtLogin
