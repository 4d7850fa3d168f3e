import { session } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { getQuery } from './client/etag'

/** Path and query of the loads that have failed since they last came. */
const failures = new Map<string, { failedAt: number; isTold: boolean }>()

/** The platform has answered nothing since the client was told: what begins to fail now belongs to the same outage. */
let isOutageTold = false

/** Counts failures and returns, and serves as the clock for the times here. */
let moment = 0

let lastToldAt = 0
let returnedAt = 0

/**
 * The client is back in the app. If there is still no answer, they hear of it anew, and of the first failure; not of
 * loads from before, which the phone may have cut off meanwhile.
 */
export const noteReturn = () => {
  moment += 1
  returnedAt = moment
  isOutageTold = false
  for (const failure of failures.values()) failure.isTold = false
}

session.onEnd(() => {
  failures.clear()
  isOutageTold = false
})

/** The platform has answered something. */
export const noteAnswered = () => {
  isOutageTold = false
}

const getKey = ({ config }: ApiResponse<unknown>) => `${config.url} ${getQuery(config)}`

export const noteLoaded = (response: ApiResponse<unknown>) => {
  failures.delete(getKey(response))
}

const noteTold = () => {
  isOutageTold = true
  lastToldAt = moment
  for (const failure of failures.values()) failure.isTold = true
}

/**
 * Decides whether the client hears of a failed load: once for one outage, whatever else fails in it. A lost answer
 * mostly comes at the next try, so a load that nobody has pressed for tells only when its own repeat has failed, too.
 * One that a press waits for (`isAwaited`) tells at once, unless the client has heard of another since the press. Call
 * it when the load begins.
 */
export const watchLoad = (isAwaited = false) => {
  const startedAt = moment
  /** To be asked only where a toast would follow. */
  const isNews = (response: ApiResponse<unknown>) => {
    moment += 1
    const key = getKey(response)
    const failure = failures.get(key) ?? { failedAt: moment, isTold: isOutageTold }
    failures.set(key, failure)
    const isRepeated = failure.failedAt <= startedAt && returnedAt <= startedAt
    const tells = isAwaited ? lastToldAt <= startedAt : isRepeated && !failure.isTold
    if (tells) noteTold()
    return tells
  }
  return { isAwaited, isNews }
}

export type LoadWatch = ReturnType<typeof watchLoad>
