import { NotificationApi } from '@/api'
import { createLoader } from '../loader'
import { NotificationActions } from './slice'

export const loadNotifications = createLoader(() => ({
  call: NotificationApi.fetchNotifications,
  store: (notifications) => NotificationActions.setNotifications({ notifications }),
}))
