import type { BackPressHandler } from './back'

let holds = 0

/** The app lock is up. */
export const isHeld = () => holds > 0

export const raiseHold = () => {
  holds += 1
  return () => {
    holds -= 1
  }
}

/** Under the app lock a handler is passed over, however late it was added. */
export const passOverIfHeld =
  (handler: BackPressHandler, isFromLock = false): BackPressHandler =>
  () =>
    (isFromLock || !isHeld()) && handler()
