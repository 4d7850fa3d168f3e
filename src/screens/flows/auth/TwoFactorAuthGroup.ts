import type { RouteGroup } from '@/services'
import { AccessDeniedScreen } from './challenge/AccessDeniedScreen'
import { EnterRecoveryCodeScreen } from './challenge/phrase/EnterRecoveryCodeScreen'
import { CheckPushStatusScreen } from './challenge/push/CheckPushStatusScreen'
import { NotificationHelpScreen } from './challenge/push/NotificationHelpScreen'
import { NotReceiveCodeScreen } from './challenge/sms/NotReceiveCodeScreen'
import { SmsCodeScreen } from './challenge/sms/SmsCodeScreen'
import { SmsConfirmationScreen } from './challenge/sms/SmsConfirmationScreen'

/** The second step of the login. */
export const TwoFactorAuthGroup = {
  CheckPushStatusScreen: { getComponent: () => CheckPushStatusScreen },
  NotificationHelpScreen: { getComponent: () => NotificationHelpScreen },
  AccessDeniedScreen: { getComponent: () => AccessDeniedScreen, options: { gestureEnabled: false } },
  NotReceiveCodeScreen: { getComponent: () => NotReceiveCodeScreen },
  SmsCodeScreen: { getComponent: () => SmsCodeScreen },
  SmsConfirmationScreen: { getComponent: () => SmsConfirmationScreen },
  EnterRecoveryCodeScreen: { getComponent: () => EnterRecoveryCodeScreen },
} satisfies RouteGroup<'Auth'>
