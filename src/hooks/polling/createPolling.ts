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

/** Begins at once; returns how to end it, after which nothing is called back. */
export const createPolling = <Value>(getPolling: () => Polling<Value>) => {
  const isSignedOut = session.watch()
  let isOver = false
  let next: ReturnType<typeof setTimeout> | undefined

  const end = () => {
    isOver = true
    clearTimeout(next)
    clearTimeout(limit)
  }
  const limit = setTimeout(() => {
    end()
    if (!isSignedOut()) getPolling().onFailure?.()
  }, getPolling().timeout ?? defaultTimeout)

  const look = async () => {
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
