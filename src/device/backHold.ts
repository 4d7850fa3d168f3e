import { activity } from './activity'
import type { BackOptions, BackPressHandler } from './back'
import { scenes } from './scenes'

let holds = 0

/** Whether the app lock is up. */
export const isHeld = () => holds > 0

const waiting: (() => void)[] = []

/** Calls `act` once, when the app is next unlocked. */
export const afterHold = (act: () => void) => {
  waiting.push(act)
}

const handlers: BackPressHandler[] = []

/** Asks the handlers, the last added first; answers whether one has dealt with the press. */
export const press = () => [...handlers].reverse().some((handler) => handler())

export const addBackHandler = (handler: BackPressHandler, { isFromLock = false }: BackOptions = {}) => {
  // Under the app lock only the lock's own handlers are asked. If a lock is due, the press does nothing but lock.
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
  const uncover = scenes.cover()
  const remove = add(() => true, { isFromLock: true })
  return () => {
    holds -= 1
    uncover()
    remove()
    // Not at once: the lock may be replaced by a new one in the same drawing.
    Promise.resolve().then(() => {
      while (!isHeld() && waiting.length) waiting.shift()?.()
    })
  }
}
