import Constants from 'expo-constants'
import { deviceInfo } from '@/device'
import { getEndpoints } from './getEndpoints'

jest.mock('expo-constants', () => ({ __esModule: true, default: {} }))

const aTable = (name: string) => ({
  brimvale: { host: `https://${name}.example`, baseURL: `https://${name}.example/api/v0.31`, clientId: 'id' },
  postcodesIO: { baseURL: 'https://postcodes.example/' },
})
const endpoints = { staging: aTable('staging'), test: aTable('local'), release: aTable('release') }

const page = 'http://localhost:4010'
const official = (name: string) => [`https://${name}.example/api/v0.31`, 'https://postcodes.example/']
const servedBy = (address: string) => [`${address}/api/v0.27`, `${address}/postcodes-io/`]

test.each([
  ['staging', page, official('staging')],
  [undefined, page, official('staging')],
  ['production', page, official('staging')],
  ['release', page, official('release')],
  ['test', page, servedBy(page)],
  ['test', undefined, servedBy('https://local.example')],
])('a build for %s on a page that names %s', (environment, address, expected) => {
  Object.assign(Constants, { expoConfig: { extra: { environment, endpoints } } })
  jest.spyOn(deviceInfo, 'getPlatformAddress').mockReturnValue(address)
  const { brimvale, postcodesIO } = getEndpoints()
  expect([brimvale.baseURL, postcodesIO.baseURL]).toEqual(expected)
})
