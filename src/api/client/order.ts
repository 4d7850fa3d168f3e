import type { ApiResponse } from '../ApiResponse'
import type { Request } from './createClient'
import { getQuery } from './etag'

let lastSent = 0

/** Path and query -> up to which request its answers are older than what is known by now. */
const knownSince = new Map<string, number>()

const hasFields = (data: unknown) => typeof data === 'object' && data !== null && Object.keys(data).length > 0

/** Numbers the requests as they leave. */
export const takeNumber = () => {
  lastSent += 1
  return lastSent
}

/**
 * Answers come in any order. True for a load when a later load of the same has been answered before it, or a
 * change that answered what holds now.
 */
export const isOvertaken = (request: Request, number: number, { ok, data }: ApiResponse<unknown>) => {
  if (!ok) return false
  const key = request.url + getQuery(request)
  if (request.method !== 'get') {
    const isRecord = request.method !== 'post' && hasFields(data)
    if (isRecord) knownSince.set(key, lastSent)
    return false
  }
  if (number < (knownSince.get(key) ?? 0)) return true
  knownSince.set(key, number)
  return false
}
