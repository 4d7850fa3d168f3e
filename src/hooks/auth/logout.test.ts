import { log, questions } from '@/device'
import { AnalyticService, CustomerIOService, FacebookService, wait } from '@/services'
import { initClientAnalytics } from '../client/initClientAnalytics'
import { logoutFor } from './askToLogOut'

const getKinds = (...names: string[]) =>
  [...new Set(log.entries.filter(({ name }) => names.includes(name)).map(({ kind }) => kind))].sort()

beforeEach(async () => {
  await FacebookService.init()
  log.entries.length = 0
  await initClientAnalytics(1001)
  await CustomerIOService.identify('anna@example.com')
})

test('every outside service that has learnt of the client forgets them, after the last event', async () => {
  questions.ask({ title: 'Sell all of Global growth?', buttons: [], isFromLock: false })
  await logoutFor('Explicit logout')
  await wait(0)
  expect(getKinds('forgetUser')).toEqual(getKinds('setUserId', 'identify'))
  expect(getKinds('clearBreadcrumbs')).toEqual(['crash'])
  const told = log.entries.filter(({ kind }) => kind === 'firebase').map(({ name }) => name)
  expect(told.slice(-3)).toEqual(['logout', 'forgetUser', 'removeUserProperty'])
  expect(questions.getAll()).toEqual([])
})

test('the next client, who is known before the analytics have had their turn, stays known', async () => {
  logoutFor('Explicit logout')
  await AnalyticService.identifyClient('1002')
  await wait(0)
  expect(getKinds('forgetUser')).toEqual(['appsFlyer', 'customerIO', 'facebook'])
})
