/**
 * Adds the screens for setting up, checking and turning off two-factor sign-in, and for logging
 * out. None takes parameters, so what they share has to reach them some other way.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    TwoFactorInfoScreen: undefined
    DisableTwoFactorScreen: undefined
    VerifyTwoFactorScreen: undefined
    CompleteTwoFactorScreen: undefined
    MandatoryScreen: undefined
    Setup2FAMailScreen: undefined
    CheckYourInboxScreen: undefined
    RecoveryMethodScreen: undefined
    RecoveryCodeScreen: undefined
    IdentityScreen: undefined
    ConfirmPhoneScreen: undefined
    /**
     * `AuthRoutes` has this name and the next one too. Events are keyed by screen name alone, so
     * both screens of a name share one entry.
     */
    SmsConfirmationScreen: undefined
    NotReceiveCodeScreen: undefined
    LogoutTwoFactorScreen: undefined
    LogoutWarningScreen: undefined
    LogoutScreen: undefined
  }

  // The events of `SmsConfirmationScreen` stand in `auth.ts`, together with those of the login's screen of that name.
  interface FlowEvents {
    TwoFactorInfoScreen: 'next' | 'cancel'
    DisableTwoFactorScreen: 'next' | 'cancel'
    VerifyTwoFactorScreen: 'next' | 'cancel'
    CompleteTwoFactorScreen: 'next'
    /**
     * Has no "next": a flow that waits for one from this screen won't compile.
     */
    MandatoryScreen: 'skip' | 'back'
    Setup2FAMailScreen: 'next' | 'cancel'
    /**
     * Cancelling is the one event this screen can report.
     */
    CheckYourInboxScreen: 'cancel'
    RecoveryMethodScreen: 'next' | 'cancel'
    RecoveryCodeScreen: 'next'
    IdentityScreen: 'next' | 'cancel'
    ConfirmPhoneScreen: 'next' | 'cancel' | 'FAILED'
    LogoutTwoFactorScreen: 'next' | 'back'
    LogoutWarningScreen: 'skip' | 'back'
    LogoutScreen: 'skip'
  }
}
