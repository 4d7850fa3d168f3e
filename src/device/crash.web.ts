/*
 * Implements the crash reporter's interface with entries of kind `crash`; the set-up calls do
 * nothing, and `wrap` hands back the component it was given.
 */
import type { CrashReports } from './crash'
import { log } from './log'

/** Keeps the reports in the readable log instead of sending them. */
export const crash: CrashReports = {
  start: () => {},
  wrap: (root) => root,
  attachNavigation: () => {},
  captureException: (error) => log.add('crash', 'exception', { message: String(error) }),
  // Context is spread last, so its own `message` would win.
  captureMessage: (message, context) => log.add('crash', 'message', { message, ...context }),
  addBreadcrumb: (breadcrumb) => log.add('crash', 'breadcrumb', breadcrumb),
  clearBreadcrumbs: () => log.add('crash', 'clearBreadcrumbs'),
  setUser: (user) => log.add('crash', 'user', user),
  setTag: (name, value) => log.add('crash', 'tag', { [name]: value }),
}
