import { activity } from './activity'
import type { BackOptions, BackPressHandler } from './back'

let holds = 0

/** The app lock is up. */
export const isHeld = () => holds > 0

const handlers: BackPressHandler[] = []

/** Asks the handlers, the last added first; answers whether one has dealt with the press. */
export const press = () => [...handlers].reverse().some((handler) => handler())

export const addBackHandler = (handler: BackPressHandler, { isFromLock = false }: BackOptions = {}) => {
  // Under the app lock a handler is passed over, however late it was added. A lock that is due takes the press.
  const ask = () => (isFromLock || !isHeld()) && (activity.report() || handler())
  handlers.push(ask)
  return () => {
    const index = handlers.indexOf(ask)
    if (index >= 0) handlers.splice(index, 1)
  }
}

/** Lets no press reach anything under the app lock, until the returned function releases it. */
export const holdBack = (add: typeof addBackHandler) => {
  holds += 1
  const remove = add(() => true, { isFromLock: true })
  return () => {
    holds -= 1
    remove()
  }
}
