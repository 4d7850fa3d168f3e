// An update reaches the builds whose native side is the one that it was made for. These are no part of that side: a
// build keeps its own settings and number, and Kotlin leaves files of random names among the packages while Gradle runs.
module.exports = {
  sourceSkips: ['ExpoConfigExtraSection', 'ExpoConfigVersions', 'PackageJsonScriptsAll', 'GitIgnore'],
  ignorePaths: ['**/.kotlin/**/*'],
}
