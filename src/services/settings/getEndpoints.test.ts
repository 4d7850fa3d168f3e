/*
 * Checks which addresses a build uses: staging and release keep their table whatever the page
 * names, while test sends every service to the page's address, or to the table's host when there
 * is none.
 */
import { deviceInfo } from '@/device'
import { getEndpoints } from './getEndpoints'
import type { Endpoints, Environment } from './types'

const host = 'https://platform.example'
/**
 * Two services are enough despite the cast: spreading an absent group such as `strapi` adds
 * nothing and doesn't throw.
 */
const endpoints = {
  brimvale: { host, baseURL: `${host}/api/v0.31`, clientId: 'id' },
  postcodesIO: { baseURL: 'https://postcodes.example/' },
}

const page = 'http://localhost:4010'
const official = [`${host}/api/v0.31`, 'https://postcodes.example/']
const servedBy = (address: string) => [`${address}/api/v0.27`, `${address}/postcodes-io/`]

test.each<[Environment, string | undefined, string[]]>([
  ['staging', page, official],
  ['release', page, official],
  ['test', page, servedBy(page)],
  ['test', undefined, servedBy(host)],
])('a build for %s on a page that names %s', (environment, address, expected) => {
  jest.spyOn(deviceInfo.build, 'environment', 'get').mockReturnValue(environment)
  jest.spyOn(deviceInfo.build, 'endpoints', 'get').mockReturnValue(endpoints as Endpoints)
  jest.spyOn(deviceInfo, 'getPlatformAddress').mockReturnValue(address)
  const { brimvale, postcodesIO } = getEndpoints()
  expect([brimvale.baseURL, postcodesIO.baseURL]).toEqual(expected)
})
