const { withMainActivity } = require('expo/config-plugins')
const addLines = require('./addLines')

const imports = `import android.content.Intent
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener
`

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
  [/^package .*\n/m, imports],
  [/^(?= *super\.onCreate\()/m, forgetting],
  [/^class MainActivity\b.*\{\n/m, keeping],
]

/**
 * Android keeps the intent that has opened the app's window, and delivers it again whenever it opens that window anew:
 * a link or a push would be followed again days later. An intent that arrives in between reaches only an app that
 * already runs: the way back from a bank would be lost if Android has ended the app. With this, each is followed once.
 */
module.exports = (config) =>
  additions.reduce((made, addition) => withMainActivity(made, addLines(...addition)), config)
