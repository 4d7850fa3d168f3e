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
 * Opens the app's window. Android's outlives the app: without the plugin, one that is opened anew begins with its first
 * intent again, as the new one arrives before React has started.
 */
export const openWindow = (intent: Intent) => {
  phone.firstIntent ??= intent
  phone.intent = phone.system === 'ios' || followsEachOnce() ? intent : phone.firstIntent
}

/**
 * The tap on a push, as `expo-notifications` tells of it. An iPhone's has data of its own only if it comes from Expo's
 * own service, and shows the rest beside its trigger.
 */
export const toTap = (push: Intent['push']) => {
  const isFromApple = phone.system === 'ios'
  const request = {
    identifier: push?.['google.message_id'],
    content: { data: isFromApple ? null : push },
    trigger: { type: 'push', ...(isFromApple && { payload: push }) },
  }
  return { actionIdentifier: 'default', notification: { date: 0, request } }
}

/** Read from the intent of the tap, while the app's window opens. */
export const getTappedPush = () => (phone.intent.push && !phone.restarts ? toTap(phone.intent.push) : null)
