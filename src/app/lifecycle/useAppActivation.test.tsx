/*
 * Tests what `activate` and `blur` do to the store and which requests follow: the cover, the lock,
 * the refresh and the notices of failed loads. `draw` mounts the hook over the store of one app,
 * which is set up once and reset before each test. A dialog of the phone is announced through
 * `AppSyncService`, and the tests that leave it announced end with `initialize`.
 */
import { renderHook, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { AppSyncService, NotificationService } from '@/services'
import { AppActions, AuthActions, ContactActions, loadClient } from '@/store'
import { aContact, setUpApp, withStore } from '@/testing'
import { useAppActivation } from './useAppActivation'

const app = setUpApp()
beforeEach(() => app.reset())

/**
 * The result is read once, so a test goes on with the functions of that drawing even after the
 * store has changed.
 */
const draw = () => renderHook(() => useAppActivation(), { wrapper: withStore(app.store) }).result.current

test('the app covers itself when the client leaves, and has new data when they are back', async () => {
  const { activate, blur } = draw()
  blur()
  expect(app.store.getState().app.isBackground).toBe(true)
  activate({ activationType: 'hot' })
  // Lets the timers take a turn, so that what `activate` may have put off is done before the store
  // is read.
  await new Promise((resolve) => setTimeout(resolve))
  const { isBackground, lastRefreshTime } = app.store.getState().app
  expect([isBackground, typeof lastRefreshTime]).toEqual([false, 'number'])
})

test('who is back where no answer comes hears of it anew, from the first failure on', async () => {
  await app.logIn()
  // Far more times than the test loads, so that no load of the client succeeds.
  await app.addRule({ path: '/client/', status: 500, body: {}, times: 9999 })
  const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear().mockResolvedValue()
  const { activate, blur } = draw()
  const load = () => app.store.dispatch(loadClient())
  // Three failures in a row are told once.
  for (const _ of [1, 2, 3]) await load()
  expect(showLoadError).toHaveBeenCalledTimes(1)
  blur()
  // Starts while the client is away and ends after the return. Its failure isn't told, so the
  // count stays at 1.
  const early = load()
  activate({ activationType: 'hot' })
  await early
  expect(showLoadError).toHaveBeenCalledTimes(1)
  // The return has begun a new row of failures, of which again only one is told: the count goes
  // from 1 to 2, not to 3.
  for (const _ of [1, 2]) await load()
  expect(showLoadError).toHaveBeenCalledTimes(2)
})

// The paths are in alphabetical order, since the loaded ones are sorted before they are compared.
// An unverified address adds `/contacts/` and nothing else.
test.each([
  ['a short absence', false, ['/bank-accounts/', '/client/', '/notifications/panels/']],
  [
    'a short absence with an address unverified',
    true,
    ['/bank-accounts/', '/client/', '/contacts/', '/notifications/panels/'],
  ],
])('after %s only what may have been settled meanwhile is loaded', async (_, isUnverified, paths) => {
  await app.logIn()
  if (isUnverified)
    app.store.dispatch(
      ContactActions.setContacts({ contacts: [aContact({ role: 'OWNER', email_verified: false })] }),
    )
  // Makes the data new, so that the absence counts as short and not everything is loaded again.
  app.store.dispatch(AppActions.refresh({ isForced: true }))
  const { activate, blur } = draw()
  // Takes out the requests of the sign-in, so that they aren't compared below.
  await app.takeRequests()
  activate({ activationType: 'hot' })
  blur()
  activate({ activationType: 'hot' })
  // Requests come in one by one, so the comparison is repeated until it holds. Those under
  // `/oauth/` are left out. Duplicates are kept, so a path that is there twice makes the lists
  // differ.
  await waitFor(async () => {
    const loaded = (await app.readRequests()).filter(({ path }) => !path.startsWith('/oauth/'))
    expect(loaded.map(({ path }) => path).sort()).toEqual(paths)
  })
})

test("the phone's own dialogs are no leaving", () => {
  // On Android a `blur` during a dialog is ignored; the next test shows that on an iPhone it
  // counts.
  jest.replaceProperty(Platform, 'OS', 'android')
  const { activate, blur } = draw()
  AppSyncService.setSystemAlertRequest(true)
  const before = app.store.getState()
  blur()
  activate({ activationType: 'hot' })
  // `toBe` compares the state object itself, which any change would have replaced, so neither call
  // has altered the store.
  expect(app.store.getState()).toBe(before)
  AppSyncService.initialize()
  jest.restoreAllMocks()
})

test('an iPhone that goes to the background during one of them has been left', () => {
  const { activate, blur } = draw()
  AppSyncService.setSystemAlertRequest(true)
  const before = app.store.getState()
  // An activation without a `blur` before it is merely the end of the dialog, and changes nothing.
  activate({ activationType: 'hot' })
  expect(app.store.getState()).toBe(before)
  blur()
  expect(app.store.getState().app.isBackground).toBe(true)
  activate({ activationType: 'hot' })
  expect(app.store.getState().app.isBackground).toBe(false)
  AppSyncService.initialize()
})

test('a start that the phone interrupts with a dialog still loads new data', async () => {
  const { activate } = draw()
  app.store.dispatch(AppActions.refresh({ isForced: true }))
  const before = app.store.getState().app.lastRefreshTime
  AppSyncService.setSystemAlertRequest(true)
  // The times are in milliseconds: without a pause the second refresh could carry the same time as
  // the first, and the comparison would fail.
  await new Promise((resolve) => setTimeout(resolve, 2))
  // A cold start refreshes in spite of the dialog, where a hot return would do nothing.
  activate({ activationType: 'cold' })
  expect(app.store.getState().app.lastRefreshTime).not.toBe(before)
  AppSyncService.initialize()
})

// The shifts are in milliseconds: two minutes and a second ahead, and an hour back. The second
// makes the absence negative, which must lock the app too instead of passing for a short one.
test.each([
  ['stays away', 121_000],
  ['turns the clock back', -3_600_000],
])("who leaves after a dialog of the phone's, and %s, has left", (_, shift) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const { activate, blur } = draw()
  app.store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  // Notes the activity at the real time, before the clock is moved, so that the absence is
  // measured from here.
  app.store.dispatch(AppActions.trackLastActivityTime())
  AppSyncService.setSystemAlertRequest(true)
  AppSyncService.setSystemAlertRequest(false)
  // Only the clock moves, since a phone runs no timers while the app is away.
  const back = Date.now() + shift
  jest.spyOn(Date, 'now').mockImplementation(() => back)
  activate({ activationType: 'hot' })
  expect(app.store.getState().app.isLocked).toBe(true)
  // The dialog is over, so it no longer keeps a `blur` from covering the app.
  blur()
  expect(app.store.getState().app.isBackground).toBe(true)
  jest.restoreAllMocks()
})

test('a dialog that was asked for while the client was away leaves no cover behind', () => {
  const { activate, blur } = draw()
  blur()
  // The cover is already up when the dialog is announced. If `activate` did nothing here, as it
  // does without a `blur` before it, the cover would stay over the app.
  AppSyncService.setSystemAlertRequest(true)
  activate({ activationType: 'hot' })
  expect(app.store.getState().app.isBackground).toBe(false)
  AppSyncService.initialize()
})
