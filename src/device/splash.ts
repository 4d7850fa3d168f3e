import * as SplashScreen from 'expo-splash-screen'

export const splash = {
  /** Keeps the first picture up until `hide`. */
  keep: () => SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hideAsync(),
}
