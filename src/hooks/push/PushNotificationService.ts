import { ClientApi } from '@/api'
import { crash, deviceInfo, push } from '@/device'
import { AppSyncService, CustomerIOService } from '@/services'

const undecided = 'undetermined'

/** Asks the phone, whose dialog may send the app to the background. Gives `otherwise` when that fails. */
const besideSystemDialog = <Answer>(ask: () => Promise<Answer>, otherwise: Answer) =>
  AppSyncService.duringSystemAlert(ask).catch((error) => {
    crash.captureException(error)
    return otherwise
  })

/** Whether this phone shows pushes, and how the platform learns where to send them. */
export class PushNotificationService {
  static isGranted = (status?: string) => status === 'granted'
  static isDenied = (status?: string) => status === 'denied'
  static isUnknown = (status?: string) =>
    !PushNotificationService.isGranted(status) && !PushNotificationService.isDenied(status)

  /** Only reads; an emulator gets no pushes and has nothing to ask. */
  static async getStatusAsync() {
    if (!deviceInfo.isDevice) return 'granted'
    try {
      return (await push.getPermission()).status
    } catch (error) {
      crash.captureException(error)
      return undecided
    }
  }

  /** Asks the system unless it has allowed pushes already; gives the status that holds then. */
  static async askPermissionsAsync() {
    if (!deviceInfo.isDevice) return 'granted'
    return besideSystemDialog(async () => {
      const { status } = await push.getPermission()
      return PushNotificationService.isGranted(status) ? status : push.requestPermission()
    }, undecided)
  }

  /** Whether the phone would still ask the client for the permission. */
  static async needPermissionsRequestAsync() {
    if (!deviceInfo.isDevice) return false
    return besideSystemDialog(async () => {
      const { status, canAskAgain } = await push.getPermission()
      return canAskAgain && !PushNotificationService.isGranted(status)
    }, false)
  }

  /** The phone's push token, which is also told to the messaging service. Absent when the phone has none. */
  static async getPushTokenAsync() {
    if (!deviceInfo.isDevice) return ''
    try {
      const token = await push.getDeviceToken()
      if (token) CustomerIOService.registerDeviceToken(token)
      return token
    } catch (error) {
      crash.captureException(error)
      return undefined
    }
  }

  static async registerDeviceAsync() {
    const token = await PushNotificationService.getPushTokenAsync()
    if (!token) return
    const status = await PushNotificationService.getStatusAsync()
    ClientApi.registerPushToken(token, 'gcm', status)
  }
}
