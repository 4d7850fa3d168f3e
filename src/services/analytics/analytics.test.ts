/*
 * Checks the analytics services through the shared log, where a call to an SDK appears as its
 * kind, name and data. Events and screens wait for interactions to end, so their tests run the
 * fake timers before they read the log; the other calls return promises and are awaited.
 */
import { deviceInfo, log, questions, sdks } from '@/device'
import { AnalyticService } from './AnalyticService'
import { AppsFlyerService } from './AppsFlyerService'
import { CustomerIOService } from './CustomerIOService'
import { FacebookService } from './FacebookService'

const told = () => log.entries.map(({ kind, name, data }) => [kind, name, data])

beforeEach(() => {
  jest.useFakeTimers()
  jest.restoreAllMocks()
  // Emptied in place, because the services write to this same array.
  log.entries.length = 0
})

test('events reach both services in order, screens without who the client is or what opens their page', () => {
  AnalyticService.trackEvent('logout', { bv_message: 'Forgot pin logout' })
  const secrets = {
    email: 'anna@brimvale.test',
    phone: '07',
    url: 'https://www.brimvale.example/impact/token/',
  }
  AnalyticService.trackScreen('PortfolioScreen', { portfolioId: 7, ...secrets })
  jest.runAllTimers()

  const screen = { portfolioId: 7, screen_name: 'PortfolioScreen' }
  // Each postponed call goes through both plugins before the next one runs, hence the pairs. The
  // three secrets are gone, while portfolioId stays.
  expect(told()).toEqual([
    ['amplitude', 'logout', { bv_message: 'Forgot pin logout' }],
    ['firebase', 'logout', { bv_message: 'Forgot pin logout' }],
    ['amplitude', 'screen_view', screen],
    ['firebase', 'screen_view', { ...screen, screen_class: 'PortfolioScreen' }],
  ])
})

test('a basket reaches Firebase as a record for each item', () => {
  const lists = { item_id: [7, 9], item_name: ['Gold', 'Bonds'], quantity: [1, 1] }
  AnalyticService.trackEvent('purchase', { currency: 'GBP', ...lists })
  jest.runAllTimers()

  const items = [
    { item_id: '7', item_name: 'Gold', quantity: 1 },
    { item_id: '9', item_name: 'Bonds', quantity: 1 },
  ]
  expect(told()).toEqual([
    ['amplitude', 'purchase', { currency: 'GBP', ...lists }],
    ['firebase', 'purchase', { currency: 'GBP', items }],
  ])
})

test('a service that fails is reported and holds up neither the other one nor the caller', async () => {
  // Only Amplitude rejects. The error is caught for each plugin separately, so the joint promise
  // still resolves and the await doesn't throw.
  jest.spyOn(sdks.amplitude, 'setUserId').mockRejectedValue(new Error('offline'))
  await AnalyticService.identifyClient('12')

  expect(told()).toContainEqual(['firebase', 'setUserId', '12'])
  expect(told()).toContainEqual(['crash', 'exception', { message: 'Error: offline' }])
})

test("a developer's own build tells nobody", async () => {
  // The slug is read anew at each call, so a spy set after the import still takes effect.
  jest.spyOn(deviceInfo.build, 'slug', 'get').mockReturnValue('brimvale-development')
  await AnalyticService.init()
  AnalyticService.trackEvent('logout')
  jest.runAllTimers()
  expect(told()).toEqual([])
})

test('attribution starts once, with its key, and shows a tester that the link has arrived', async () => {
  // Without a key `init` returns before it marks the service as started, which leaves the later
  // call free to start it.
  await AppsFlyerService.init()
  expect(told()).toEqual([])

  jest.spyOn(deviceInfo.build, 'keys', 'get').mockReturnValue({ appsFlyerKey: 'key' })
  jest
    .spyOn(sdks.appsFlyer, 'onDeepLink')
    .mockImplementation(async (listener) => listener({ data: { deep_link_value: 'brimvale_test' } }))
  await AppsFlyerService.identify('12')
  await AppsFlyerService.init()
  // Finds the static flag set and returns, so "start" is logged once. Restoring mocks doesn't
  // clear that flag: a later test in here couldn't start the service again.
  await AppsFlyerService.init()

  expect(told().map(([, name]) => name)).toEqual(['setUserId', 'start'])
  expect(questions.getAll()).toMatchObject([{ title: 'Installation attribution success' }])
})

test('app events wait for their service, which never starts on an emulator', async () => {
  jest.replaceProperty(deviceInfo, 'isDevice', false)
  await FacebookService.init()
  // The start has ended without a logger, so the event is dropped, not kept for later.
  await FacebookService.logEvent('sign_up')
  expect(told()).toEqual([])

  jest.restoreAllMocks()
  jest.spyOn(sdks.facebook, 'askTracking').mockResolvedValue('granted')
  // Deliberately not awaited: `init` stores its promise at once, and the event waits for that
  // promise. So "sign_up" comes after "start" and "allowTracking".
  FacebookService.init()
  await FacebookService.logEvent('sign_up')
  expect(told().map(([, name]) => name)).toEqual(['start', 'allowTracking', 'sign_up'])
})

test('messaging knows a person by e-mail and traits', async () => {
  await CustomerIOService.identify('anna@brimvale.test', { waiting_for_sipp_transfers: true })
  expect(told()).toEqual([
    ['customerIO', 'identify', ['anna@brimvale.test', { waiting_for_sipp_transfers: true }]],
  ])
})
