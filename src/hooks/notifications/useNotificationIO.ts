import type { NotificationSetting, PanelQuery } from '@/api'
import { NotificationApi, overtakeLoads } from '@/api'
import { NotificationActions, PanelActions } from '@/store'
import { asSetting } from '../io/asSetting'
import { messageError } from '../io/messageError'
import { runInTurn } from '../io/runInTurn'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

interface PanelToClose {
  code: string
  details?: Parameters<typeof NotificationApi.closeNotificationPanel>[1]
}

/** What the client wants to be told, and the panels that tell it. */
export const useNotificationIO = () => {
  const { isIO, runIO } = useIO(messageError)

  const fetchNotificationsIO = ({ showError }: Load = {}) =>
    runIO(NotificationApi.fetchNotifications, {
      showError,
      store: (notifications) => NotificationActions.setNotifications({ notifications }),
    })

  const updateNotificationIO = ({ type, enabled }: NotificationSetting) =>
    runInTurn({ kind: 'notifications' }, () =>
      runIO(() => NotificationApi.updateNotification(type, enabled), {
        store: (setting) => {
          // The list of settings that was asked for earlier would turn the switch back.
          overtakeLoads('/notifications/')
          return NotificationActions.setNotification(setting)
        },
        ...asSetting(async () => {
          const { result: settings } = await fetchNotificationsIO({ showError: false })
          return settings?.find((setting) => setting.type === type && setting.enabled === enabled)
        }),
      }),
    )

  /** Without a scope: those of the client and of every portfolio. */
  const fetchPanelsIO = (query: PanelQuery = {}, { showError }: Load = {}) =>
    runIO(() => NotificationApi.fetchNotificationPanels(query), {
      showError,
      store: (panels) => PanelActions.setPanels({ ...query, panels }),
    })

  const closeNotificationPanelIO = ({ code, details }: PanelToClose) =>
    runIO(() => NotificationApi.closeNotificationPanel(code, details), {
      store: () => {
        // A list that was asked for earlier still holds the panel.
        overtakeLoads('/notifications/panels/')
        return PanelActions.removePanel({ code })
      },
      thenReload: () => fetchPanelsIO(),
    })

  return { isIO, fetchNotificationsIO, updateNotificationIO, fetchPanelsIO, closeNotificationPanelIO }
}
