import { AppState } from 'react-native'
import { attempt } from '@/api'
import { session } from '@/services'

/** The result of one attempt. */
export type Attempt<Value> = { done: true; value: Value } | { done: false; value?: unknown }

export interface Polling<Value> {
  /** Makes one attempt. One that throws counts as not done. */
  action: () => Promise<Attempt<Value>>
  onComplete: (value: Value) => unknown
  /** Called when the time is up, and a last attempt has failed too. */
  onFailure?: () => unknown
  /** In milliseconds with the app in front. */
  timeout?: number
}

/** Milliseconds between the end of one attempt and the next. */
const pause = 2000
const defaultTimeout = 60_000
/**
 * The time is counted in steps of this length while the app is in front. A single timer would be over as soon as the
 * client comes back from another app.
 */
const tick = 1000

const isAway = () => AppState.currentState === 'background'

/**
 * Makes one attempt after another until one is done or the time is up. It also makes one when the app comes back to
 * the front, since what is waited for often happens in another app. Returns a function that ends it, after which
 * nothing is called back.
 */
export const createPolling = <Value>(getPolling: () => Polling<Value>) => {
  const isSignedOut = session.watch()
  let timeLeft = getPolling().timeout ?? defaultTimeout
  let isOver = false
  let isLooking = false
  /** The client has left the app during this attempt, which may have failed only because of that. */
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
