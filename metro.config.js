const { getSentryExpoConfig } = require('@sentry/react-native/metro')

const config = getSentryExpoConfig(__dirname, { includeWebReplay: false })
// A module behind an index is evaluated when it is first used, not at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})

// The page that shows the kit is part of test builds for browsers only.
const { resolveRequest } = config.resolver
const isTest = (process.env.APP_ENV || process.env.environment) === 'test'
config.resolver.resolveRequest = (context, name, platform) => {
  const isDevPage = name === './dev' && context.originModulePath === `${__dirname}/src/app/RootContainer.tsx`
  if (isDevPage && !(isTest && platform === 'web')) return { type: 'empty' }
  return (resolveRequest ?? context.resolveRequest)(context, name, platform)
}

module.exports = config
