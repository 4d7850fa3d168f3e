import { AppState } from 'react-native'
import { attempt } from '@/api'
import { session } from '@/services'

/** What one look has found. */
export type Attempt<Value> = { done: true; value: Value } | { done: false; value?: unknown }

export interface Polling<Value> {
  /** One look. One that throws is not done. */
  action: () => Promise<Attempt<Value>>
  onComplete: (value: Value) => unknown
  /** The time is up, and a last look has found nothing. */
  onFailure?: () => unknown
  /** In milliseconds with the app in front. */
  timeout?: number
}

/** Milliseconds between the end of one attempt and the next. */
const pause = 2000
const defaultTimeout = 60_000
/** Time is counted in pieces this long: a timer for the whole would be overdue when the client comes back. */
const tick = 1000

const isAway = () => AppState.currentState === 'background'

/**
 * Looks at once, and when the app comes back to the front: what is waited for often happens in another app. Returns
 * how to end it, after which nothing is called back.
 */
export const createPolling = <Value>(getPolling: () => Polling<Value>) => {
  const isSignedOut = session.watch()
  let timeLeft = getPolling().timeout ?? defaultTimeout
  let isOver = false
  let isLooking = false
  /** The client has left during the look under way, which may have failed for that alone. */
  let isInterrupted = false
  let next: ReturnType<typeof setTimeout> | undefined

  const end = () => {
    isOver = true
    clearTimeout(next)
    clearInterval(clock)
    changes.remove()
  }

  const look = async () => {
    if (isLooking || isAway()) return
    clearTimeout(next)
    isLooking = true
    isInterrupted = false
    const found = isSignedOut() ? undefined : await attempt(getPolling().action)
    isLooking = false
    if (isOver || isSignedOut()) return end()
    if (found?.done) {
      end()
      getPolling().onComplete(found.value)
    } else if (timeLeft <= 0 && !isInterrupted) {
      end()
      getPolling().onFailure?.()
    } else next = setTimeout(look, isInterrupted ? 0 : pause)
  }

  const changes = AppState.addEventListener('change', (state) => {
    if (state === 'background') isInterrupted = true
    if (state === 'active') look()
  })
  const clock = setInterval(() => {
    if (isAway()) return
    timeLeft -= tick
    if (timeLeft <= 0) look()
  }, tick)
  look()
  return end
}
