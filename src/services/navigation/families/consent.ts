/**
 * Adds two consent screens without parameters; each can be skipped as well as passed.
 */
export {}

declare module '../routes' {
  interface TunnelsRoutes {
    MarketingNotificationsScreen: undefined
    PushNotificationsScreen: undefined
  }

  interface FlowEvents {
    MarketingNotificationsScreen: 'next' | 'skip'
    PushNotificationsScreen: 'next' | 'skip'
  }
}
