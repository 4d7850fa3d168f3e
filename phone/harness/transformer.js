const { createHash } = require('node:crypto')
const { readFileSync } = require('node:fs')
const { transformFromAstSync, transformSync } = require('@babel/core')
const { inlineRequiresPlugin } = require('metro-transform-plugins')

const rules = [__filename, require.resolve('../../package-lock.json')]
  .map((file) => readFileSync(file))
  .join()
const version = createHash('sha1').update(rules).digest('hex')

/** The journeys' own files, which load their modules at once and keep them when the app restarts. */
const harness = /^phone[\\/]|jest/
/** Modules that Metro loads at once, too. */
const ignoredRequires = ['react', 'react/jsx-runtime', 'react/jsx-dev-runtime', 'react-native']

const toProjectPath = (file, { config }) => file.slice(config.rootDir.length + 1)
const getSystem = ({ config }) => config.haste.defaultPlatform

/** All that is compiled differently for the two phones. Most files don't name it, and are compiled once for both. */
const systemName = 'EXPO_OS'

/** Compiles as Metro does for the phone: a module is evaluated when it is first used. */
module.exports = {
  getCacheKey: (source, file, options) => {
    const system = source.includes(systemName) ? getSystem(options) : 'both'
    return createHash('sha1').update(`${version}${system}${file}${source}`).digest('hex')
  },
  process: (source, filename, options) => {
    const path = toProjectPath(filename, options)
    const common = { filename, babelrc: false, configFile: false, compact: false, sourceMaps: true }
    const isInlined = !harness.test(path)
    const compiled = transformSync(source, {
      ...common,
      ast: isInlined,
      code: !isInlined,
      presets: [require.resolve('expo/internal/babel-preset')],
      caller: {
        name: 'metro',
        bundler: 'jest',
        platform: getSystem(options),
        supportsStaticESM: false,
        supportsReactCompiler: path.startsWith('src'),
      },
    })
    if (!isInlined) return compiled
    const plugins = [[inlineRequiresPlugin, { ignoredRequires }]]
    return transformFromAstSync(compiled.ast, source, { ...common, plugins, cloneInputAst: false })
  },
}
