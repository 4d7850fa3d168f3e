const resolve = require('react-native-worklets/jest/resolver.js')

const answers = new Map()

const answer = (request, options) => {
  try {
    const file = resolve(request, options)
    return () => file
  } catch (error) {
    return () => {
      throw error
    }
  }
}

/** Remembers each file, and what isn't there. Jest looks for all of them anew at every start of the app. */
module.exports = (request, options) => {
  const key = [request, options.basedir, options.conditions].join('\n')
  if (!answers.has(key)) answers.set(key, answer(request, options))
  return answers.get(key)()
}
