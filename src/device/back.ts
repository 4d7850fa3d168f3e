import type { NativeEventSubscription } from 'react-native'
import { BackHandler } from 'react-native'
import { addBackHandler, holdBack, press } from './backHold'
import { scenes } from './scenes'

/** Answers whether it has dealt with the press; if not, the handler added before it is asked. */
export type BackPressHandler = () => boolean

export interface BackOptions {
  /** Still asked while the app lock is up. */
  isFromLock?: boolean
}

let subscription: NativeEventSubscription | undefined

/** Ignores the second of two hurried presses: it would leave a screen that the client hasn't seen yet. */
const handlePress = () => scenes.ignores('back', performance.now()) || press()

const add: typeof addBackHandler = (handler, options) => {
  // Android asks the newest listener first, and the navigation container's own one knows of no lock. So ours is added
  // anew with each handler: the app adds one right after the container's.
  subscription?.remove()
  subscription = BackHandler.addEventListener('hardwareBackPress', handlePress)
  return addBackHandler(handler, options)
}

export const back = {
  /** Adds a handler for Android's back button, the last added first; returns how to remove it. */
  add,
  /** For the app lock: until it is released, a press reaches nothing under it. */
  hold: () => holdBack(add),
}
