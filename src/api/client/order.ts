import { session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { getQuery } from './etag'

let lastSent = 0

/** Path -> the last request that had left when a change of that record was stored. */
const changedAt = new Map<string, number>()

/** Place, path and query -> the request whose answer lies there. */
const stored = new Map<string, number>()

session.onEnd(() => {
  changedAt.clear()
  stored.clear()
})

/** Numbers the requests as they leave. */
export const takeNumber = () => {
  lastSent += 1
  return lastSent
}

/** For a change that is sent to another path than the one that it changes: loads under way are overtaken. */
export const overtakeLoads = (path: string) => {
  changedAt.set(path, lastSent)
}

/**
 * Answers come in any order. Whoever is about to store one asks here, and names the place. False for a load that
 * is overtaken: that place holds the answer of a later load of the same, or a change of the record has been stored
 * since the load left.
 */
export const claimPlace = ({ config, requestNumber }: ApiResponse<unknown>, place: string) => {
  if (requestNumber === undefined) return true
  const { url = '', method } = config
  if (method !== 'get') {
    // What is posted to a list says nothing about the rest of it.
    if (method !== 'post') overtakeLoads(url)
    return true
  }
  const key = `${place} ${url} ${getQuery(config)}`
  if (requestNumber <= (changedAt.get(url) ?? 0) || requestNumber < (stored.get(key) ?? 0)) return false
  stored.set(key, requestNumber)
  return true
}

/** Those of the actions that the answer isn't overtaken for. Each kind of action fills a place of its own. */
export const dropOvertaken = <Action extends { type: string }>(
  response: ApiResponse<unknown>,
  actions: Action[],
) => actions.filter(({ type }) => claimPlace(response, type))
