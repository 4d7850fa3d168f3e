import type { PanelQuery } from '@/api'
import { NotificationApi } from '@/api'
import { createLoader } from '../loader'
import { PanelActions } from './slice'

/** Without a scope: those of the client and of every portfolio. */
export const loadPanels = createLoader((query: PanelQuery) => ({
  call: () => NotificationApi.fetchNotificationPanels(query),
  store: (panels) => PanelActions.setPanels({ ...query, panels }),
}))
