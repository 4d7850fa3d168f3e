import { isRecent } from '@/services'
import { hasLoggedIn } from '../auth/selectors'
import type { AppDispatch, RootState } from '../types'
import { AppActions } from './slice'

/** Milliseconds for which the noted time stays, so that not every touch changes the store. */
const stampedFor = 5000

/** A client who is in has done nothing for longer than the lock allows. */
export const isLockDue = (state: RootState) => {
  const { lastActivityTime } = state.app
  return hasLoggedIn(state) && lastActivityTime !== undefined && !isRecent(lastActivityTime)
}

/**
 * Notes that the client is at work: a touch, a key, a move to another screen. When the lock has become due in the
 * meantime, it locks the app instead, and answers true.
 */
export const trackActivity = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState()
  if (isLockDue(state)) {
    dispatch(AppActions.lock())
    return true
  }
  const { lastActivityTime = 0 } = state.app
  // The clock may have been turned back a little since.
  if (Math.abs(Date.now() - lastActivityTime) >= stampedFor) dispatch(AppActions.trackLastActivityTime())
  return false
}
