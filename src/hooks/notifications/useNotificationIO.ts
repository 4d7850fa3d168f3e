import type { NotificationSetting, PanelQuery } from '@/api'
import { NotificationApi } from '@/api'
import { loadNotifications, loadPanels, NotificationActions, PanelActions } from '@/store'
import { messageError } from '../io/messageError'
import { runInTurn } from '../io/runInTurn'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

interface PanelToClose {
  code: string
  details?: Parameters<typeof NotificationApi.closeNotificationPanel>[1]
}

/** The client's notification settings, and the panels that show notices in the app. */
export const useNotificationIO = () => {
  const { isIO, runIO, runLoad } = useIO(messageError)

  const fetchNotificationsIO = (load?: Load) => runLoad(loadNotifications, undefined, load)

  const updateNotificationIO = ({ type, enabled }: NotificationSetting) =>
    runInTurn({ kind: 'notifications' }, () =>
      runIO(() => NotificationApi.updateNotification(type, enabled), {
        pick: () => ({ type, enabled }),
        store: NotificationActions.setNotification,
        lookAgain: async () => {
          const { result: settings } = await fetchNotificationsIO({ showError: false })
          return settings?.find((setting) => setting.type === type && setting.enabled === enabled)
        },
      }),
    )

  /** Without a scope: those of the client and of every portfolio. */
  const fetchPanelsIO = (query: PanelQuery = {}, load?: Load) => runLoad(loadPanels, query, load)

  const closeNotificationPanelIO = ({ code, details }: PanelToClose) =>
    runIO(() => NotificationApi.closeNotificationPanel(code, details), {
      store: () => PanelActions.removePanel({ code }),
      thenReload: () => fetchPanelsIO(),
    })

  return { isIO, fetchNotificationsIO, updateNotificationIO, fetchPanelsIO, closeNotificationPanelIO }
}
