const { join } = require('node:path')
const { getSentryExpoConfig } = require('@sentry/react-native/metro')
const { getConfig } = require('expo/config')

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false })
// A module behind an index is evaluated when it is first used, not at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})

// Modules carry the settings they were built with: another setting makes another cache. The date alone doesn't.
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true })
config.cacheVersion = JSON.stringify({ ...exp, extra: { ...exp.extra, date: undefined } })

// Metro takes some of their imports for calls of `require`, and would bundle a second copy of each.
const onceOnly = ['@sentry/core', 'immer']

// The page that shows the kit is part of test builds for browsers only.
const { resolveRequest } = config.resolver
const rootContainer = join(__dirname, 'src/app/RootContainer.tsx')
const isTest = exp.extra.environment === 'test'
config.resolver.resolveRequest = (context, name, platform) => {
  const isDevPage = name === './dev' && context.originModulePath === rootContainer
  if (isDevPage && !(isTest && platform === 'web')) return { type: 'empty' }
  const isESMImport = context.isESMImport || onceOnly.includes(name)
  return (resolveRequest ?? context.resolveRequest)({ ...context, isESMImport }, name, platform)
}

module.exports = config
