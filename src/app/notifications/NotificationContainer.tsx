import type { ReactNode } from 'react'
import type { ToastConfigParams } from 'react-native-toast-message'
import Toast from 'react-native-toast-message'
import { usePushNotifications } from '../push/usePushNotifications'
import { ToastBanner } from './ToastBanner'

const drawBanner = (toast: ToastConfigParams<unknown>) => <ToastBanner {...toast} />

const config = { success: drawBanner, danger: drawBanner, info: drawBanner }

/** Hears of pushes, and draws the messages of `NotificationService` over all else, the lock included. */
export const NotificationContainer = ({ children }: { children: ReactNode }) => {
  usePushNotifications()
  return (
    <>
      {children}
      <Toast config={config} position="top" topOffset={0} />
    </>
  )
}
