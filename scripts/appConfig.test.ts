/*
 * Loads the app's config afresh for several values of APP_ENV, then checks which environment it
 * settles on and which tokens its serialized form contains.
 */
import { getNoSettings } from './lib/noSettings'
import { sampleRelease } from './lib/sampleRelease'

test('no setting of this computer gets into a test', () => {
  expect(process.env).toMatchObject(getNoSettings())
})

/** The config of a build with every environment's settings at hand. */
const configure = (APP_ENV?: string) => {
  const settings = { ...sampleRelease, STAGING_CONTENT_TOKEN: 'staging-token' }
  // A plain object stands in for `process.env`, so an undefined APP_ENV stays undefined instead of
  // turning into text.
  jest.replaceProperty(process, 'env', { ...process.env, ...settings, APP_ENV })
  // Otherwise `require` would return the config cached from the row before.
  jest.resetModules()
  const { default: config }: typeof import('../app.config') = require('../app.config')
  return config
}

test.each([
  ['release', 'release', ['release-token']],
  ['staging', 'staging', ['staging-token']],
  ['test', 'test', null],
  [undefined, 'staging', ['staging-token']],
  ['production', 'staging', ['staging-token']],
])('a build for %s is one for %s, and holds no token of another', (name, environment, tokens) => {
  const config = configure(name)
  expect(config.extra?.environment).toBe(environment)
  // `match` gives null, not an empty list, when no token is found, as the "test" row expects.
  expect(JSON.stringify(config).match(/\w+-token/g)).toEqual(tokens)
})
