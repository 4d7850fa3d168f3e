/*
 * Runs both update hooks against a real store, with the device and store services mocked, and
 * judges them by the state they leave behind. The store cases cover the seven day distance and
 * skipped versions; the download case walks one hook through disabled, offered, put off, failed
 * and retried, so its steps depend on their order.
 */
import { act, renderHook } from '@testing-library/react-native'
import { deviceInfo, log, updates } from '@/device'
import { AppStoreService, getVersionNumber } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, createStore, getRecommendedAppVersion, signOut } from '@/store'
import { withStore } from '@/testing'
import { useOTAUpdate } from './useOTAUpdate'
import { useStoreUpdate } from './useStoreUpdate'

let store: AppStore
beforeEach(async () => {
  store = (await createStore()).store
  store.dispatch(signOut())
  // Fixes the build date that the release dates below are measured from.
  jest.spyOn(deviceInfo.build, 'date', 'get').mockReturnValue('2026-03-02T12:00:00Z')
})

/**
 * The comma in `<Hook,>` keeps TSX from reading the type parameter as a tag.
 */
const draw = <Hook,>(hook: () => Hook) => renderHook(hook, { wrapper: withStore(store) }).result

/**
 * Gives the version that is on offer after one complete look at the store, or undefined.
 */
const check = async (version?: string, currentVersionReleaseDate?: string) => {
  jest.spyOn(AppStoreService, 'getAppReleaseInfo').mockResolvedValue({ version, currentVersionReleaseDate })
  await act(draw(useStoreUpdate).current.checkStoreUpdate)
  return getRecommendedAppVersion(store.getState())
}

// The limit is inclusive: from 2 March 12:00 to 9 March 12:00 is exactly seven days and is
// offered, one second less is not. "soon" parses to NaN, for which the comparison is false.
test.each([
  ['a week after this build', '9.0.0', '2026-03-09T12:00:00Z', '9.0.0'],
  ['six days after', '9.0.0', '2026-03-09T11:59:59Z', undefined],
  ['at no readable time', '9.0.0', 'soon', undefined],
  ['never', undefined, undefined, undefined],
  ['as this very version', getVersionNumber(), '2027-03-09T12:00:00Z', undefined],
])('a version released %s', async (_, version, date, offered) => {
  // An older offer is put in first, so undefined proves that the check clears it.
  store.dispatch(AppActions.setRecommendedAppVersion({ version: '8.0.0' }))
  expect(await check(version, date)).toBe(offered)
})

test('a version that the client put off is not offered again, a newer one is', async () => {
  const date = '2027-01-01T00:00:00Z'
  await check('9.0.0', date)
  const { installStoreUpdateLater } = draw(useStoreUpdate).current
  // A second call must change nothing.
  act(installStoreUpdateLater)
  act(installStoreUpdateLater)
  expect(await check('9.0.0', date)).toBeUndefined()
  expect(await check('9.1.0', date)).toBe('9.1.0')
})

test('an update is downloaded and offered once; a failed look changes nothing', async () => {
  const { current } = draw(useOTAUpdate)
  const read = () => [store.getState().app.updateTime, store.getState().app.isManualUpdatingEnabled]
  const offer = (time: string | undefined) => jest.spyOn(updates, 'check').mockResolvedValue(time)
  const download = jest.spyOn(updates, 'download').mockResolvedValue('monday')
  const isEnabled = jest.spyOn(updates, 'isEnabled').mockReturnValue(false)

  // While updates are disabled, even an available one must not be downloaded.
  offer('monday')
  await act(current.checkOTAUpdate)
  expect(download).not.toHaveBeenCalled()

  isEnabled.mockReturnValue(true)
  await act(current.checkOTAUpdate)
  expect(read()).toEqual(['monday', true])
  act(current.installOTAUpdateLater)
  // "monday" is still the stored time and equals what is offered, so the download count stays at
  // one.
  await act(current.checkOTAUpdate)
  expect(download).toHaveBeenCalledTimes(1)
  expect(read()).toEqual(['monday', false])

  offer('tuesday')
  download.mockRejectedValue(new Error('offline'))
  // Emptied so that the expected entry can only come from the failure that follows.
  log.entries.length = 0
  await act(current.checkOTAUpdate)
  expect(read()).toEqual(['monday', false])
  expect(log.entries).toMatchObject([{ kind: 'crash', name: 'exception' }])

  // The failure left "monday" stored, so "tuesday" still counts as new and is tried again.
  download.mockResolvedValue('tuesday')
  await act(current.checkOTAUpdate)
  expect(read()).toEqual(['tuesday', true])
})
