const { withGradleProperties } = require('expo/config-plugins')

/**
 * A release also analyses each library that is built from source. The memory that React Native's template gives Gradle
 * doesn't last for that.
 */
module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    for (const property of mod.modResults)
      if (property.key === 'org.gradle.jvmargs')
        property.value = property.value
          .replace(/-Xmx\w+/, '-Xmx4096m')
          .replace(/MaxMetaspaceSize=\w+/, 'MaxMetaspaceSize=1024m')
    return mod
  })
