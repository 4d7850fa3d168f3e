import { AppState } from 'react-native'
import { attempt } from '@/api'
import { session } from '@/services'

/** What one look has found. */
export type Attempt<Value> = { done: true; value: Value } | { done: false; value?: unknown }

export interface Polling<Value> {
  /** One look. One that throws is not done. */
  action: () => Promise<Attempt<Value>>
  onComplete: (value: Value) => unknown
  /** The time is up. */
  onFailure?: () => unknown
  /** In milliseconds. */
  timeout?: number
}

/** Milliseconds between the end of one attempt and the next. */
const pause = 2000
const defaultTimeout = 60_000

/** Looks at once, also when the app comes back to the front; returns how to end it, after which nothing is called back. */
export const createPolling = <Value>(getPolling: () => Polling<Value>) => {
  const isSignedOut = session.watch()
  let isOver = false
  let next: ReturnType<typeof setTimeout> | undefined

  const end = () => {
    isOver = true
    clearTimeout(next)
    clearTimeout(limit)
    returns.remove()
  }
  // What is waited for often happens in another app. An attempt under way is left to finish.
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active' && next !== undefined) look()
  })
  const limit = setTimeout(() => {
    end()
    if (!isSignedOut()) getPolling().onFailure?.()
  }, getPolling().timeout ?? defaultTimeout)

  const look = async () => {
    clearTimeout(next)
    next = undefined
    const found = isSignedOut() ? undefined : await attempt(getPolling().action)
    if (isOver || isSignedOut()) return end()
    if (found?.done) {
      end()
      getPolling().onComplete(found.value)
    } else next = setTimeout(look, pause)
  }
  look()
  return end
}
