/*
 * Registers the screens for a signed-in client's second factor, including logging out, as one
 * route group. Each entry gives its component through a function, so the component is looked up
 * only when the function is called. `needs` names the data a screen relies on; here that is only
 * the client's record, asked for by the info, password and inbox screens. `satisfies` checks the
 * entries against `RouteGroup` and still keeps the exact route names in the type. A key is also
 * the name by which a screen is reached, so renaming one affects whoever navigates to it.
 */
import type { RouteGroup } from '@/services'
import { CheckYourInboxScreen } from './email/CheckYourInboxScreen'
import { Setup2FAMailScreen } from './email/Setup2FAMailScreen'
import { LogoutScreen } from './logout/LogoutScreen'
import { LogoutTwoFactorScreen } from './logout/LogoutTwoFactorScreen'
import { LogoutWarningScreen } from './logout/LogoutWarningScreen'
import { ConfirmPhoneScreen } from './phone/ConfirmPhoneScreen'
import { IdentityScreen } from './phone/IdentityScreen'
import { NotReceiveCodeScreen } from './phone/NotReceiveCodeScreen'
import { SmsConfirmationScreen } from './phone/SmsConfirmationScreen'
import { RecoveryCodeScreen } from './recovery/RecoveryCodeScreen'
import { RecoveryMethodScreen } from './recovery/RecoveryMethodScreen'
import { CompleteTwoFactorScreen } from './switch/CompleteTwoFactorScreen'
import { DisableTwoFactorScreen } from './switch/DisableTwoFactorScreen'
import { MandatoryScreen } from './switch/MandatoryScreen'
import { TwoFactorInfoScreen } from './switch/TwoFactorInfoScreen'
import { VerifyTwoFactorScreen } from './switch/VerifyTwoFactorScreen'

/**
 * Shared by the phone confirmation and the logout screen. It switches off the swipe gesture only;
 * a back button in the header is a separate setting.
 */
const noSwipeBack = { gestureEnabled: false }

/** The second factor of a client who is signed in: on and off, the phone, the phrase, and logging out without them. */
export const ClientGroup = {
  TwoFactorInfoScreen: { getComponent: () => TwoFactorInfoScreen, needs: ['client'] },
  DisableTwoFactorScreen: { getComponent: () => DisableTwoFactorScreen },
  // The client's record tells whether the password switches the second factor on or off.
  VerifyTwoFactorScreen: { getComponent: () => VerifyTwoFactorScreen, needs: ['client'] },
  CompleteTwoFactorScreen: { getComponent: () => CompleteTwoFactorScreen, header: {}, isOneWay: true },
  MandatoryScreen: { getComponent: () => MandatoryScreen },
  Setup2FAMailScreen: { getComponent: () => Setup2FAMailScreen },
  CheckYourInboxScreen: { getComponent: () => CheckYourInboxScreen, needs: ['client'] },
  RecoveryMethodScreen: { getComponent: () => RecoveryMethodScreen },
  RecoveryCodeScreen: { getComponent: () => RecoveryCodeScreen, header: { hasBackButton: true } },
  IdentityScreen: { getComponent: () => IdentityScreen },
  ConfirmPhoneScreen: { getComponent: () => ConfirmPhoneScreen, options: noSwipeBack },
  SmsConfirmationScreen: { getComponent: () => SmsConfirmationScreen },
  NotReceiveCodeScreen: { getComponent: () => NotReceiveCodeScreen },
  LogoutTwoFactorScreen: { getComponent: () => LogoutTwoFactorScreen },
  LogoutWarningScreen: { getComponent: () => LogoutWarningScreen },
  LogoutScreen: { getComponent: () => LogoutScreen, options: noSwipeBack },
} satisfies RouteGroup<'Tunnels'>
