import { session } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { getQuery } from './client/etag'

// An outage lasts until the platform answers anything. The client hears of it once, whatever else fails in it, and anew
// when they come back to the app or press again. What fails while other loads come is told once, too.

interface Failure {
  failedAt: number
  isTold: boolean
}

/** Path and query of the loads that have failed since they last came. */
const failures = new Map<string, Failure>()

/** Counts failures and returns. It serves as the clock for the times here. */
let moment = 0

let answeredAt = 0
let returnedAt = 0
/** When the client last heard of a load that a press waited for. */
let pressToldAt = 0
let outageToldAt = 0

/** Nothing has come since the load began to fail. */
const isOfOutage = ({ failedAt }: Failure) => failedAt > answeredAt

session.onEnd(() => {
  failures.clear()
  answeredAt = moment
})

/** The platform has answered something. What has failed in an outage mostly comes at its next try, so it begins anew. */
export const noteAnswered = () => {
  if (outageToldAt > answeredAt) for (const [key, { isTold }] of failures) if (!isTold) failures.delete(key)
  answeredAt = moment
}

/** The client is back in the app. If there is still no answer, they hear of it from the first failure on. */
export const noteReturn = () => {
  moment += 1
  returnedAt = moment
  for (const [key, failure] of failures) {
    if (isOfOutage(failure)) failure.isTold = false
    else failures.delete(key)
  }
}

const getKey = ({ config }: ApiResponse<unknown>) => `${config.url} ${getQuery(config)}`

export const noteLoaded = (response: ApiResponse<unknown>) => {
  failures.delete(getKey(response))
}

const noteTold = (own: Failure) => {
  const held = [...failures.values()]
  const isOutage = held.some(isOfOutage)
  if (isOutage) outageToldAt = moment
  for (const failure of isOutage ? [own] : held) failure.isTold = true
}

/**
 * Decides whether the client hears of a failed load. A lost answer mostly comes at the next try, so a load that nobody
 * has pressed for tells only when its own repeat has failed, too. One that a press waits for (`isAwaited`) tells at
 * once, unless they have heard of another such load since it began. Call it when the load begins.
 */
export const watchLoad = (isAwaited = false) => {
  const startedAt = moment
  /** To be asked only where a toast would follow. */
  const isNews = (response: ApiResponse<unknown>) => {
    moment += 1
    const key = getKey(response)
    const failure = failures.get(key) ?? { failedAt: moment, isTold: false }
    failures.set(key, failure)
    const isKnown = failure.isTold || outageToldAt > Math.max(answeredAt, returnedAt)
    // The phone may have cut off a load while the client was away.
    const isRepeated = failure.failedAt <= startedAt && returnedAt <= startedAt
    const tells = isAwaited ? pressToldAt <= startedAt : isRepeated && !isKnown
    if (tells) noteTold(failure)
    if (tells && isAwaited) pressToldAt = moment
    return tells
  }
  return { isAwaited, isNews }
}

export type LoadWatch = ReturnType<typeof watchLoad>
