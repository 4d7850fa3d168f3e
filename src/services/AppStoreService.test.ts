/*
 * Checks how the app asks the store for its current release and how "Update" leads to the store's
 * page. Platform, fetch and openURL are replaced, so that no request or link leaves the test, and
 * the calls they record are the result that is compared.
 */
import { Platform } from 'react-native'
import { links } from '@/device'
import { AppStoreService } from './AppStoreService'
import { NotificationService } from './NotificationService'

const release = { version: '1.2.0', currentVersionReleaseDate: '2026-01-02T00:00:00Z' }

// The first result counts, hence the empty second one. The lower three rows fail at different
// points, at the list, at parsing and at the request, and all end in an empty release instead of
// an error.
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
    expect.anything(),
  )
})

// Also puts back Platform.OS, which the tests below replace; otherwise it would carry over to the
// next one.
afterEach(() => jest.restoreAllMocks())

const page = 'https://apps.brimvale.example/gb/app/brimvale/id1'
const failure = 'The App Store could not be opened'

// Android builds its address without looking at the answer. On iOS the "tel:" link is refused by
// isWebAddress, so openURL isn't called at all and the client sees the error.
test.each([
  ['android', {}, 'https://play.brimvale.example/store/apps/details?id=example.brimvale.app', undefined],
  ['ios', { trackViewUrl: page }, page, undefined],
  ['ios', {}, undefined, failure],
  ['ios', { trackViewUrl: 'tel:123' }, undefined, failure],
] as const)(
  "updates lead to the app's page in the shop of %s that says %j",
  async (os, answer, opened, told) => {
    jest.replaceProperty(Platform, 'OS', os)
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ results: [answer] }))
    const open = jest.spyOn(links, 'openURL').mockResolvedValue(true)
    const tell = jest.spyOn(NotificationService, 'showError')
    await AppStoreService.redirectToAppStore()
    expect(open.mock.calls).toEqual(opened ? [[opened]] : [])
    expect(tell.mock.calls).toEqual(told ? [[told]] : [])
  },
)

test('a store that never answers holds up "Update" for some seconds only', async () => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'ios')
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      (_, { signal } = {}) =>
        new Promise((_resolve, reject) =>
          signal?.addEventListener('abort', () => reject(new Error('aborted'))),
        ),
    )
  const tell = jest.spyOn(NotificationService, 'showError').mockReturnValue()
  const hasEnded = jest.fn()
  // Not awaited: the promise can't settle until the clock is moved on below, so waiting here would
  // hang the test.
  AppStoreService.redirectToAppStore().then(hasEnded)
  // Reaches exactly the limit of 10 000 ms. The async variant also lets promises run: the abort
  // rejects the fetch, the release comes back empty, and the error is shown.
  await jest.advanceTimersByTimeAsync(10_000)
  expect(tell).toHaveBeenCalledWith(failure)
  expect(hasEnded).toHaveBeenCalled()
  // Restoring the mocks doesn't bring back the real timers.
  jest.useRealTimers()
})
