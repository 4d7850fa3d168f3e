/**
 * Adds the profile and login settings screens, all opened without parameters.
 */
export {}

declare module '../routes' {
  interface EntitiesRoutes {
    ProfileScreen: undefined
    SettingsScreen: undefined
    LoginSettingsScreen: undefined
    PhoneScreen: undefined
  }
}
