// An update reaches the builds whose native side is the one that it was made for. These are no part of that side: a
// build keeps its own settings and number.
module.exports = {
  sourceSkips: ['ExpoConfigExtraSection', 'ExpoConfigVersions', 'PackageJsonScriptsAll', 'GitIgnore'],
}
