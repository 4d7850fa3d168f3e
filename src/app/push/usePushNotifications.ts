import { useEffect } from 'react'
import { browser, crash, push } from '@/device'
import { getNotificationData, getPresentation, useAppStore } from '@/hooks'
import { isFullyAuthorized } from '@/store'
import { processNotificationReceive, processNotificationResponse } from './processNotification'

const channels = [
  { id: 'auth', name: 'Authorization', bypassesDoNotDisturb: true },
  { id: 'info', name: 'Information' },
]

/** Decides how pushes show, and hears of those that arrive or are tapped. */
export const usePushNotifications = () => {
  const store = useAppStore()
  useEffect(() => {
    push.setForegroundHandler((notification) =>
      getPresentation(
        getNotificationData(notification),
        isFullyAuthorized(store.getState()),
        browser.isOpen(),
      ),
    )
    for (const channel of channels) push.setChannel(channel).catch(crash.captureException)
    const listeners = [
      push.onTapped(processNotificationResponse),
      push.onReceived(processNotificationReceive),
    ]
    return () => {
      for (const stop of listeners) stop()
    }
  }, [])
}
