const resolve = require('react-native-worklets/jest/resolver.js')

const files = new Map()

/** Remembers each file. Jest looks for all of them anew at every start of the app: a quarter of a journey's time. */
module.exports = (request, options) => {
  const key = [request, options.basedir, options.conditions].join('\n')
  if (!files.has(key)) files.set(key, resolve(request, options))
  return files.get(key)
}
