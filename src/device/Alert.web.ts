import type { Alert as phone } from './Alert'
import { questions } from './questions'

/** Browsers have no such alert: the question waits in a list, and the app draws it. */
export const Alert: typeof phone = {
  alert: (title, message, buttons, { isFromLock = false } = {}) =>
    questions.ask({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], isFromLock }),
  withdrawAll: questions.clear,
}
