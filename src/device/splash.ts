import * as SplashScreen from 'expo-splash-screen'

let noteHidden = () => {}

export const splash = {
  /** Keeps the first picture up until `hide`. */
  keep: () => SplashScreen.preventAutoHideAsync(),
  hide: () => {
    noteHidden()
    return SplashScreen.hideAsync()
  },
  /** Settles when the first screen has been drawn. */
  hidden: new Promise<void>((resolve) => {
    noteHidden = resolve
  }),
}
