export {}

declare module '../routes' {
  interface AuthRoutes {
    WelcomeScreen: undefined
    LoginScreen: undefined
    ForgotPasswordScreen: { email: string }
    ClientTypeScreen: undefined
    CreateAccountScreen: undefined
    ChoosePasswordScreen: { email: string }
    CheckPushStatusScreen: undefined
    NotificationHelpScreen: undefined
    AccessDeniedScreen: undefined
    NotReceiveCodeScreen: undefined
    SmsCodeScreen: undefined
    SmsConfirmationScreen: undefined
    EnterRecoveryCodeScreen: undefined
  }

  interface FlowEvents {
    /** "next" asks for another way to sign in. */
    CheckPushStatusScreen: 'next' | 'cancel'
    AccessDeniedScreen: 'cancel'
    SmsCodeScreen: 'next'
    /**
     * Also the events of the screen of the same name in `Tunnels`. During a login "next" asks for another way to sign
     * in.
     */
    SmsConfirmationScreen: 'next' | 'cancel' | 'details' | 'FAILED'
    EnterRecoveryCodeScreen: 'cancel'
  }

  interface RootScreens {
    /** The only screen while two-factor set-up is required. */
    RequiredScreen: undefined
  }
}
