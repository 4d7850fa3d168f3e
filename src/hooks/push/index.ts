export { PushNotificationService } from './PushNotificationService'
export { getLoginRequest, getNotificationData, getPresentation } from './pushData'
