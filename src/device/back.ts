import { BackHandler } from 'react-native'

/** Answers whether it has dealt with the press; if not, the handler added before it is asked. */
export type BackPressHandler = () => boolean

export const back = {
  /** Adds a handler for Android's back button, the last added first; returns how to remove it. */
  add: (handler: BackPressHandler) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
    return () => subscription.remove()
  },
}
