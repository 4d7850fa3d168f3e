import { BackHandler } from 'react-native'
import { holdBack, passOverIfHeld } from './backHold'

/** Answers whether it has dealt with the press; if not, the handler added before it is asked. */
export type BackPressHandler = () => boolean

export interface BackOptions {
  /** Still asked while the app lock is up. */
  isFromLock?: boolean
}

const add = (handler: BackPressHandler, { isFromLock }: BackOptions = {}) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', passOverIfHeld(handler, isFromLock))
  return () => subscription.remove()
}

export const back = {
  /** Adds a handler for Android's back button, the last added first; returns how to remove it. */
  add,
  /** For the app lock: until it is released, a press reaches nothing under it. */
  hold: () => holdBack(add),
}
