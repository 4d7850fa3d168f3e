/*
 * Checks that the cached secrets and secure storage agree after restarts, sign-outs and failed
 * reads or writes. A second `initialize` plays the restart, since it fills the cache from storage
 * again. The service's state is static and shared by the tests, so each one ends with a reset.
 */
import { deviceInfo, log, secure } from '@/device'
import { SecurityService } from './SecurityService'

/**
 * The calls fill the cache at once and queue their writes in this order, so the access token's
 * write comes first.
 */
const setAll = () =>
  Promise.all([
    SecurityService.setAccessToken('access-1'),
    SecurityService.setRefreshToken('refresh-1'),
    SecurityService.setPin('4711'),
    SecurityService.setAttemptsCount(3),
  ])

const getAll = () => [
  SecurityService.getAccessToken(),
  SecurityService.getRefreshToken(),
  SecurityService.getPin(),
  SecurityService.getAttemptsCount(),
]

/**
 * The count is 0 rather than null because `Number(null)` is 0.
 */
const nothing = [null, null, null, 0]

afterEach(async () => {
  jest.restoreAllMocks()
  await SecurityService.reset()
})

test('an installation keeps its id through sign-outs and restarts', async () => {
  await SecurityService.initialize()
  const id = SecurityService.getDeviceId()
  expect(id).toMatch(/^[0-9a-f]{16}$/)
  await SecurityService.reset()
  await SecurityService.initialize()
  expect(SecurityService.getDeviceId()).toBe(id)
})

test('a phone that names no id keeps nobody out', async () => {
  // Without this an id stored earlier would be found, and the phone never asked.
  jest.spyOn(secure, 'getItem').mockResolvedValue(null)
  jest.spyOn(deviceInfo, 'getAndroidId').mockRejectedValue(new Error('unavailable'))
  await expect(SecurityService.initialize()).resolves.toBeUndefined()
})

test('a restart finds what was stored', async () => {
  await setAll()
  await SecurityService.initialize()
  expect(getAll()).toEqual(['access-1', 'refresh-1', '4711', 3])
  expect(await secure.getItem('staging_attempts_count')).toBe('3')
  expect(JSON.stringify(log.entries)).not.toMatch(/access-1|refresh-1|4711/)
})

test('a sign-out also takes what is still being written', async () => {
  const writing = setAll()
  // Its deletions queue behind the four writes, so they also remove what those store.
  await SecurityService.reset()
  await writing
  expect(getAll()).toEqual(nothing)
  await SecurityService.initialize()
  expect(getAll()).toEqual(nothing)
})

test('a failed write forgets that value only', async () => {
  // Fails one write only, the access token's; the queue carries on with the other three.
  jest.spyOn(secure, 'setItem').mockRejectedValueOnce(new Error('disk full'))
  await setAll()
  expect(getAll()).toEqual([null, 'refresh-1', '4711', 3])
  expect(SecurityService.hasAccessToken()).toBe(false)
})

test('wrong passcodes count on, also when the count can not be written', async () => {
  jest.spyOn(secure, 'setItem').mockRejectedValueOnce(new Error('disk full'))
  await SecurityService.setAttemptsCount(9)
  expect(SecurityService.getAttemptsCount()).toBe(9)
})

test('unreadable secrets are wiped', async () => {
  await setAll()
  const read = jest.spyOn(secure, 'getItem').mockRejectedValue(new Error('damaged'))
  await SecurityService.initialize()
  expect(getAll()).toEqual(nothing)
  // Reading has to work again to show that storage itself was emptied, not just the cache.
  read.mockRestore()
  expect(await secure.getItem('staging_pin')).toBeNull()
})
