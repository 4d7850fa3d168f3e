const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const rules = ['android:dataExtractionRules', 'android:fullBackupContent']

/**
 * AppsFlyer's library is linked also without its key and brings backup rules of its own, so Android's manifests
 * don't merge until one side wins. Ours do: those of expo-secure-store, which keep secrets and the stored state out.
 */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    const replaced = $['tools:replace']?.split(',').map((name) => name.trim()) ?? []
    $['tools:replace'] = [...new Set([...replaced, ...rules])].join(',')
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults)
    return mod
  })
