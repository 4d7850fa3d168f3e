const { withMainActivity } = require('expo/config-plugins')

const imports = [
  'android.content.Intent',
  'expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener',
]

const forgetting = `    // From the list of open apps, or after Android had ended the app: what this intent asks for was done long ago.
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      setIntent(Intent(Intent.ACTION_MAIN))
    }
`

const keeping = `  override fun onNewIntent(intent: Intent) {
    // Expo's modules hear of no intent before the app is being loaded, and a tapped push would be lost.
    if (reactDelegate == null) ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
    // React asks for the link once it stands. After "super", so that it hears of one that arrives first.
    setIntent(intent)
  }

`

const additions = [
  [/^package .*\n/m, (line) => line + imports.map((name) => `import ${name}\n`).join('')],
  [/^ *super\.onCreate\(/m, (line) => forgetting + line],
  [/^class MainActivity\b.*\{\n/m, (line) => line + keeping],
]

/**
 * Android keeps the intent that has opened the app's window. It hands it in again whenever it opens that window anew,
 * and one that arrives meanwhile is told only to an app that already runs. So a link or a push would be followed again
 * days later, and the way back from a bank lost if Android has ended the app. With this each is followed once.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults
    if (contents.includes(keeping)) return mod
    mod.modResults.contents = additions.reduce((text, [place, add]) => {
      if (!place.test(text)) throw new Error(`The main activity has no place like ${place}`)
      return text.replace(place, add)
    }, contents)
    return mod
  })
