/*
 * Runs `trackActivity` on a store with a faked clock, checking the two-minute limit in both
 * directions and which sign-in scopes can lead to a lock.
 */
import { configureStore } from '@reduxjs/toolkit'
import { AuthActions } from '../auth/slice'
import { reducers } from '../reducers'
import type { AppStore } from '../types'
import { trackActivity } from './activity'
import { AppActions } from './slice'

const minute = 60_000

// Starts far from zero: an absent last time counts as 0, and a first activity within 5 seconds of
// that would not be noted.
beforeEach(() => {
  jest.useFakeTimers({ now: 100 * minute })
})

test.each([
  ['fully_authorised', 2 * minute, false],
  ['fully_authorised', 2 * minute + 1, true],
  ['fully_authorised', -2 * minute - 1, true],
  ['fully_authorised', -minute, false],
  ['2fa_needed', 10 * minute, false],
  ['', 10 * minute, false],
])('signed in as "%s", %i ms later: locked %s', (scope, idle, isLocked) => {
  const store = configureStore({ reducer: reducers }) as AppStore
  store.dispatch(AuthActions.loginSuccess({ scope }))
  // The first activity of all: nothing to compare it with.
  expect(store.dispatch(trackActivity())).toBe(false)
  const first = Date.now()

  // Also a clock that was turned back.
  jest.setSystemTime(first + idle)
  expect(store.dispatch(trackActivity())).toBe(isLocked)
  const { app } = store.getState()
  expect(app.isLocked).toBe(isLocked)
  // Noting the activity would end the lock.
  expect(app.lastActivityTime).toBe(isLocked ? first : Date.now())

  // A fresh time must go in as well: after the unlock alone, the old one would make the lock due
  // again.
  store.dispatch(AppActions.trackLastActivityTime())
  store.dispatch(AppActions.unlock())
  expect(store.dispatch(trackActivity())).toBe(false)
})
