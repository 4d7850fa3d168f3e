import type { AlertOptions } from '@/device'
import { Alert } from '@/device'
import { AnalyticService } from '@/services'
import { logout } from './useAuthIO'

/** Signs out, and tells the analytics the reason first, while they still know the client. */
export const logoutFor = (reason: string) => {
  AnalyticService.trackEvent('logout', { bv_message: reason })
  return logout()
}

/** Asks for confirmation, wherever the client can log out. */
export const askToLogOut = (onConfirm: () => void, options?: AlertOptions) =>
  Alert.alert(
    'Are you sure you would like to log out?',
    undefined,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Log out', onPress: onConfirm },
    ],
    options,
  )
