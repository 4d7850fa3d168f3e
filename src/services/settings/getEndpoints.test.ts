import Constants from 'expo-constants'
import { deviceInfo } from '@/device'
import { getEndpoints } from './getEndpoints'

jest.mock('expo-constants', () => ({ __esModule: true, default: {} }))

const host = 'https://platform.example'
const endpoints = {
  brimvale: { host, baseURL: `${host}/api/v0.31`, clientId: 'id' },
  postcodesIO: { baseURL: 'https://postcodes.example/' },
}

const page = 'http://localhost:4010'
const official = [`${host}/api/v0.31`, 'https://postcodes.example/']
const servedBy = (address: string) => [`${address}/api/v0.27`, `${address}/postcodes-io/`]

test.each([
  ['staging', page, official],
  ['release', page, official],
  ['test', page, servedBy(page)],
  ['test', undefined, servedBy(host)],
])('a build for %s on a page that names %s', (environment, address, expected) => {
  Object.assign(Constants, { expoConfig: { extra: { environment, endpoints } } })
  jest.spyOn(deviceInfo, 'getPlatformAddress').mockReturnValue(address)
  const { brimvale, postcodesIO } = getEndpoints()
  expect([brimvale.baseURL, postcodesIO.baseURL]).toEqual(expected)
})

/** The config of a build with every environment's settings at hand. */
const configure = (APP_ENV?: string) => {
  const settings = { RELEASE_CONTENT_TOKEN: 'release-token', STAGING_CONTENT_TOKEN: 'staging-token' }
  jest.replaceProperty(process, 'env', { ...process.env, ...settings, APP_ENV })
  jest.resetModules()
  const { default: config }: typeof import('../../../app.config') = require('../../../app.config')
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
  expect(JSON.stringify(config).match(/\w+-token/g)).toEqual(tokens)
})
