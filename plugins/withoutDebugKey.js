const { withAppBuildGradle } = require('expo/config-plugins')

/** React Native's template signs a release with a key that everybody has. It is signed by Gradle's options instead. */
module.exports = (config) =>
  withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults
    mod.modResults.contents = contents.replace(
      /(^ +release \{[^}]*?)^ +signingConfig signingConfigs\.debug\n/m,
      '$1',
    )
    return mod
  })
