import type { ReactNode } from 'react'
import Toast from 'react-native-toast-message'
import { usePushNotifications } from '../push/usePushNotifications'
import { MessageBanner } from './MessageBanner'

const config = {
  success: ({ text1 }: { text1?: string }) => <MessageBanner type="success" message={text1} />,
  danger: ({ text1 }: { text1?: string }) => <MessageBanner type="danger" message={text1} />,
  info: ({ text1 }: { text1?: string }) => <MessageBanner type="info" message={text1} />,
}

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
