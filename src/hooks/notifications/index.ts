export { useNotificationIO } from './useNotificationIO'
