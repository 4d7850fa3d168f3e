import type { AlertOptions } from '@/device'
import { Alert } from '@/device'
import { AnalyticService } from '@/services'
import { logout } from './useAuthIO'

/** The analytics learn why, while they still know the client. */
export const logoutFor = (reason: string) => {
  AnalyticService.trackEvent('logout', { bv_message: reason })
  return logout()
}

/** Before a client signs out, wherever that is offered. */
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
