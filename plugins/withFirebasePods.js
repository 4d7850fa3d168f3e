const { withPodfile } = require('expo/config-plugins')

const disableSPM = '$RNFirebaseDisableSPM = true'

/**
 * Firebase takes Swift packages unless told otherwise, and `pod install` then refuses static linking. Its own plugin
 * has this switch (`disableSPM`) but can't run without Firebase's files, while its pods are linked in every build.
 */
module.exports = (config) =>
  withPodfile(config, (mod) => {
    const { contents } = mod.modResults
    if (!contents.includes(disableSPM)) mod.modResults.contents = `${disableSPM}\n\n${contents}`
    return mod
  })
