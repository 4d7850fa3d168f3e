import { activity } from './activity'
import type { BackOptions, BackPressHandler } from './back'

let holds = 0

/** The app lock is up. */
export const isHeld = () => holds > 0

type Add = (handler: BackPressHandler, options?: BackOptions) => () => void

/** Lets no press reach anything under the app lock, until the returned function releases it. */
export const holdBack = (add: Add) => {
  holds += 1
  const remove = add(() => true, { isFromLock: true })
  return () => {
    holds -= 1
    remove()
  }
}

/** Under the app lock a handler is passed over, however late it was added. A lock that is due takes the press. */
export const passOverIfHeld =
  (handler: BackPressHandler, isFromLock = false): BackPressHandler =>
  () =>
    (isFromLock || !isHeld()) && (activity.report() || handler())
