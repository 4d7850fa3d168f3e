const { withSentry } = require('@sentry/react-native/expo')

/**
 * Every release-type build sends its source maps to Sentry, and stops when it can't: with all that the upload needs, or
 * not at all. Decided here, since what app.config.ts lists also decides which updates fit a build.
 */
module.exports = (config) => {
  const { SENTRY_ORG: organization, SENTRY_PROJECT: project, SENTRY_AUTH_TOKEN: token } = process.env
  const url = process.env.SENTRY_URL || undefined
  return organization && project && token ? withSentry(config, { organization, project, url }) : config
}
