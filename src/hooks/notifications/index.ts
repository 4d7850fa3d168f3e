export { useNotificationIO } from './useNotificationIO'
export type { PanelScope, PanelView } from './useNotificationPanels'
export { useNotificationPanels } from './useNotificationPanels'
