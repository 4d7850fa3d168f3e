import { session } from '@/services'
import type { ApiResponse } from './ApiResponse'
import { getQuery } from './client/etag'

/** Path and query of the loads that would have been told of since they last came. */
const failures = new Map<string, { failedAt: number; isTold: boolean }>()
session.onEnd(() => failures.clear())

/** Counts failures, and serves as the clock for the times above. */
let moment = 0

const getKey = ({ config }: ApiResponse<unknown>) => `${config.url} ${getQuery(config)}`

export const noteLoaded = (response: ApiResponse<unknown>) => {
  failures.delete(getKey(response))
}

/**
 * Decides whether the client hears of a failed load. A lost answer mostly comes at the next try, so a load that nobody
 * has pressed for tells only when its own repeat has failed, too, and then no more until it has come. One that a press
 * waits for (`isAwaited`) tells at once. Call it when the load begins.
 */
export const watchLoad = (isAwaited = false) => {
  const startedAt = moment
  /** To be asked only where a toast would follow. */
  const isNews = (response: ApiResponse<unknown>) => {
    const { failedAt, isTold } = failures.get(getKey(response)) ?? { failedAt: Infinity, isTold: false }
    moment += 1
    const tells = isAwaited || (failedAt <= startedAt && !isTold)
    failures.set(getKey(response), { failedAt: Math.min(failedAt, moment), isTold: isTold || tells })
    return tells
  }
  return { isAwaited, isNews }
}

export type LoadWatch = ReturnType<typeof watchLoad>
