const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const theirs = 'io.customer.messagingpush.CustomerIOFirebaseMessagingService'

/**
 * Android gives each push to one service. Customer.io's library, which is linked also without its key, has one that
 * ranks with that of expo-notifications, comes first and passes nothing on. So theirs is taken out: the app hears of
 * every push, and tells Customer.io its token by itself.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const others = application.service?.filter(({ $ }) => $['android:name'] !== theirs) ?? []
    application.service = [...others, { $: { 'android:name': theirs, 'tools:node': 'remove' } }]
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    return mod
  })
