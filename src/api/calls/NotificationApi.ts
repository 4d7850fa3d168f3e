import { api } from '../client/api'
import type { Id } from '../records/common'
import type { NotificationPanel, NotificationSetting } from '../records/content'

export interface PanelQuery {
  scope?: 'CLIENT' | 'PORTFOLIO'
  portfolio_id?: Id
}

export const NotificationApi = {
  fetchNotifications: () => api.list.get<NotificationSetting[]>('/notifications/'),
  updateNotification: (type: NotificationSetting['type'], enabled: boolean) =>
    api.patch(`/notifications/${type}/`, { enabled }),
  fetchNotificationPanels: (query: PanelQuery = {}) =>
    api.list.get<NotificationPanel[]>('/notifications/panels/', query),
  closeNotificationPanel: (code: string, details?: { isa_transfer_id: Id }) =>
    api.post(`/notifications/close-panel/${code}/`, details),
}
