import * as Notifications from 'expo-notifications'

export type PushData = Record<string, unknown>

export interface PushNotification {
  id?: string
  data?: PushData
  /** The message that carried the notification. Some pushes keep their data only there. */
  remoteMessage?: { data?: PushData }
}

export interface PushPresentation {
  showAlert: boolean
  playSound: boolean
  setBadge: boolean
}

interface PushChannel {
  id: string
  name: string
  /** Also heard while the phone is on Do Not Disturb, if its owner allows it. */
  bypassesDoNotDisturb?: boolean
}

const getRemoteMessage = (trigger: Notifications.NotificationTrigger): PushNotification['remoteMessage'] => {
  if (!trigger) return undefined
  // iOS fills `content.data` only for the pushes of Expo's own service. What any other has sent is here.
  if ('payload' in trigger && trigger.payload) return { data: trigger.payload }
  return ('remoteMessage' in trigger && trigger.remoteMessage) || undefined
}

const toNotification = ({ request }: Notifications.Notification): PushNotification => {
  const { identifier, content, trigger } = request
  return { id: identifier, data: content.data ?? undefined, remoteMessage: getRemoteMessage(trigger) }
}

export const push = {
  getPermission: async () => {
    const { status, canAskAgain } = await Notifications.getPermissionsAsync()
    return { status: String(status), canAskAgain }
  },
  /** Shows the system's question when it may still be asked. */
  requestPermission: async () => String((await Notifications.requestPermissionsAsync()).status),
  /** Where pushes go: to Android by way of Firebase, to an iPhone by way of Apple. */
  getDeviceToken: async (): Promise<string | undefined> =>
    String((await Notifications.getDevicePushTokenAsync()).data),
  /** Creates or updates one of Android's channels; other phones have none. */
  setChannel: async ({ id, name, bypassesDoNotDisturb }: PushChannel) => {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.MAX,
      lockscreenVisibility: Notifications.AndroidNotificationVisibility.PUBLIC,
      bypassDnd: bypassesDoNotDisturb,
      enableVibrate: true,
      showBadge: true,
      // No `sound`: that gives the phone's own, while any name, also "default", is looked up as a file.
    })
  },
  /** Decides how a push shows that arrives while the app is open. */
  setForegroundHandler: (present: (notification: PushNotification) => PushPresentation) =>
    Notifications.setNotificationHandler({
      handleNotification: async (notification) => {
        const { showAlert, playSound, setBadge } = present(toNotification(notification))
        return {
          shouldShowBanner: showAlert,
          shouldShowList: showAlert,
          shouldPlaySound: playSound,
          shouldSetBadge: setBadge,
        }
      },
    }),
  /** Calls the listener for each push that arrives while the app runs; returns how to stop that. */
  onReceived: (listener: (notification: PushNotification) => void) => {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(toNotification(notification)),
    )
    return () => subscription.remove()
  },
  /** The same for each push that the client taps while the app runs. */
  onTapped: (listener: (notification: PushNotification) => void) => {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      listener(toNotification(notification)),
    )
    return () => subscription.remove()
  },
  /** The push tapped last, also the one that started the app. */
  getLastTapped: () => {
    const response = Notifications.getLastNotificationResponse()
    return response ? toNotification(response.notification) : undefined
  },
}
