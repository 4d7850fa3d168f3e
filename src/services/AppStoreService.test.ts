import { links } from '@/device'
import { AppStoreService } from './AppStoreService'

const release = { version: '1.2.0', currentVersionReleaseDate: '2026-01-02T00:00:00Z' }

test.each([
  ['the current release', async () => Response.json({ results: [release, {}] }), release],
  ['no release', async () => Response.json({ results: [] }), {}],
  ['a page that is no JSON', async () => new Response('<html>'), {}],
  ['no connection', () => Promise.reject(new TypeError('Network request failed')), {}],
])('the store answers %s', async (_name, answer, expected) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(answer)
  expect(await AppStoreService.getAppReleaseInfo()).toEqual(expected)
  expect(fetch).toHaveBeenCalledWith(
    'https://store.brimvale.example/lookup?bundleId=example.brimvale.app&country=GB',
  )
})

test("updates lead to the app's page in the shop", () => {
  const open = jest.spyOn(links, 'openURL').mockResolvedValue(true)
  AppStoreService.redirectToAppStore()
  expect(open).toHaveBeenCalledWith(
    'https://play.brimvale.example/store/apps/details?id=example.brimvale.app',
  )
})
