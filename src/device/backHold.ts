import type { BackPressHandler } from './back'

let holds = 0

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
    (isFromLock || holds === 0) && handler()
