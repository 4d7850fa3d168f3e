/*
 * Checks the limit on repeated refreshes, what survives a sign-out, and what the selectors return.
 * The refresh cases call the bare reducer under a faked clock; the sign-out goes through a full
 * store, since the slice's own reducers do not handle that action.
 */
import { createStore } from '../createStore'
import { signOut } from '../forgetting'
import { stateAfter } from '../stateAfter'
import type { RootState } from '../types'
import { getAppTheme, getMinimalBuildNumber, getOnFidoPhoto, getSkippedAppVersions } from './selectors'
import { AppActions, reducer } from './slice'

const { refresh, setAppTheme, setBaseURL, setMinimalBuildNumber } = AppActions
const { setOnFidoPhoto, setSkippedAppVersion } = AppActions

// Only the refresh cases fake the clock; undoing it here keeps the asynchronous store creation on
// real timers.
afterEach(() => jest.useRealTimers())

test.each([
  ['a moment before two minutes have passed', 119_999, false, false],
  ['after two minutes', 120_000, false, true],
  ['at once when forced', 1, true, true],
  ['at once when the clock was turned back', -1, false, true],
])('the data is refreshed again: %s', (_, later, isForced, isAccepted) => {
  jest.useFakeTimers({ now: 1_000_000 })
  // With no earlier refresh even an unforced one is accepted, which sets the time to 1,000,000.
  const loaded = reducer(undefined, refresh({ isForced: false }))
  jest.setSystemTime(1_000_000 + later)
  const { lastRefreshTime } = reducer(loaded, refresh({ isForced }))
  expect(lastRefreshTime).toBe(isAccepted ? 1_000_000 + later : 1_000_000)
})

test('a sign-out keeps the time of the last refresh and the developer’s address, nothing else', async () => {
  // This storage reads back an empty object and drops what is written.
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  for (const action of [
    refresh({ isForced: true }),
    setBaseURL('http://localhost:4010'),
    setAppTheme('dark'),
    signOut(),
  ])
    store.dispatch(action)
  const { app } = store.getState()
  expect(app.lastRefreshTime).toBeDefined()
  expect(app.baseURL).toBe('http://localhost:4010')
  // `dark` was chosen above, so `system` shows that the theme fell back to its initial value.
  expect(app.appTheme).toBe('system')
})

// The states are built along with the table, before its tests run. Declined versions are appended
// without a check for duplicates, hence '2.0' twice.
test.each<[string, RootState, (state: RootState) => unknown, unknown]>([
  ['no build number yet', stateAfter(), getMinimalBuildNumber, 0],
  [
    'a build number as text',
    stateAfter(setMinimalBuildNumber({ minimalBuildNumber: '512' })),
    getMinimalBuildNumber,
    512,
  ],
  ['no theme chosen', stateAfter(), getAppTheme, 'system'],
  [
    'a version declined twice',
    stateAfter(setSkippedAppVersion({ version: '2.0' }), setSkippedAppVersion({ version: '2.0' })),
    getSkippedAppVersions,
    ['2.0', '2.0'],
  ],
  [
    'the front of a document',
    stateAfter(
      setOnFidoPhoto({ type: 'passport', side: 'front', uri: 'file:1' }),
      setOnFidoPhoto({ type: 'passport', side: 'back', uri: 'file:2' }),
    ),
    (state) => getOnFidoPhoto(state, 'passport'),
    'file:1',
  ],
])('%s', (_, state, select, expected) => {
  expect(select(state)).toEqual(expected)
})
