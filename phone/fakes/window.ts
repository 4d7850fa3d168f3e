import { phone } from './phone'

/** What opens the app: a link, the data of a push that the phone has shown, or else its icon. */
export interface Intent {
  link?: string
  push?: Record<string, string>
}

/** Whether the app has the plugin that follows each intent once. The plugin's own Kotlin can't run here. */
const followsEachOnce = () =>
  require('../../app.config').default.plugins.includes('./plugins/withEachIntentOnce')

/**
 * Opens Android's window of the app, which outlives the app. Without the plugin, a window that is opened anew begins
 * with its first intent again, as the new one arrives before React has started.
 */
export const openWindow = (intent: Intent) => {
  phone.firstIntent ??= intent
  phone.intent = followsEachOnce() ? intent : phone.firstIntent
}

/** The push as `expo-notifications` reads it from the intent of a tap, while the app's window opens. */
export const getTappedPush = () => {
  const push = phone.restarts ? undefined : phone.intent.push
  const request = {
    identifier: push?.['google.message_id'],
    content: { data: push },
    trigger: { type: 'push' },
  }
  return push ? { actionIdentifier: 'default', notification: { date: 0, request } } : null
}
