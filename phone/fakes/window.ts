import { phone } from './phone'

/** What opens the app: a link, the data of a push that the phone has shown, or else its icon. */
export interface Intent {
  link?: string
  push?: Record<string, string>
}

/** What is done with it is Kotlin, which can't run here: without the plugin it does as the template does. */
const followsEachOnce = () =>
  require('../../app.config').default.plugins.includes('./plugins/withEachIntentOnce')

/**
 * Android's window of the app, which outlives it. Opened anew, it begins again with the intent that has opened it
 * first. The next one reaches it before React stands.
 */
export const openWindow = (intent: Intent) => {
  phone.firstIntent ??= intent
  phone.intent = followsEachOnce() ? intent : phone.firstIntent
}

/** As `expo-notifications` reads it from the intent of a tapped push, while the app's window opens. */
export const getTappedPush = () => {
  const push = phone.restarts ? undefined : phone.intent.push
  const request = {
    identifier: push?.['google.message_id'],
    content: { data: push },
    trigger: { type: 'push' },
  }
  return push ? { actionIdentifier: 'default', notification: { date: 0, request } } : null
}
