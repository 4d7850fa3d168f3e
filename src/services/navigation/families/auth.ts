export {}

declare module '../routes' {
  interface AuthRoutes {
    WelcomeScreen: undefined
    LoginScreen: undefined
  }

  interface RootScreens {
    /** The only screen while two-factor set-up is required. */
    RequiredScreen: undefined
  }
}
