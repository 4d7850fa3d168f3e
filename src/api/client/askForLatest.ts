import { session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { isRefusal } from '../errors'
import type { Request } from './createClient'
import { getQuery } from './etag'
import { sendInTurn } from './turns'
import { underWay } from './underWay'

// An answer is outdated when a change was made, or a later load of the same data was answered, after its request had
// left. An outdated load is sent again, so that callers never get an old answer after a newer one. The late answer to
// a change can hold an outdated record too: that record is then loaded.

/** Counts requests and answered changes. It serves as the clock for the times below. */
let moment = 0

/** Path -> when a change there was last answered. */
const changedAt = new Map<string, number>()

/** Path and query -> when the latest load that was answered had left. */
const loadedAt = new Map<string, number>()

/** Changes on their way that the screen shows already -> path. */
const shown = new Map<Promise<unknown>, string>()

session.onEnd(() => {
  for (const held of [changedAt, loadedAt, shown]) held.clear()
})

/** Paths that begin differently and tell of the same records. */
const sameRecords: Record<string, string> = {
  portfolio: 'portfolios',
  'direct-debit': 'recurring-payments',
  'open-banking': 'recurring-payments',
}

/** Paths on which a change alters other records as well -> the path of those. */
const alsoChanged = {
  '/questionnaire/client_answers_batch/': '/portfolios/',
  '/direct-debit/subscriptions/': '/portfolios/',
  // The client's record tells whether there is a second factor.
  '/oauth/2fa/': '/client/',
}

const parse = (path: string) => {
  const [root = '', id] = path.replace(/\?.*/, '').split('/').filter(Boolean)
  return { root: sameRecords[root] ?? root, id: Number(id) || undefined }
}

/** Whether a change on the one path may show in the answer of the other: not when they name different records. */
const areRelated = (path: string, other: string) => {
  const [one, two] = [parse(path), parse(other)]
  return one.root === two.root && (!one.id || !two.id || one.id === two.id)
}

/**
 * Tries after which an answer counts although it is outdated. Without a limit, many loads of the same data would
 * outdate each other on and on. The limit is higher for changes: a client can make several during one slow load.
 */
const patience = { change: 10, load: 3 }

const getKey = (request: Request) => `${request.url} ${getQuery(request)}`

const getList = (path: string) => path.replace(/\d+\/$/, '')

/**
 * Whether two loads return the same data: both ask for the same, or one asks for the whole list and the other for a
 * part of it or for one of its records.
 */
const isSameLoad = (key: string, request: Request) => {
  const [path = '', query] = key.split(' ')
  if (path !== request.url) return path === getList(request.url) || getList(path) === request.url
  return key === getKey(request) || (query === '{}') !== (getQuery(request) === '{}')
}

const isOvertaken = (request: Request, leftAt: number, tries = 1) =>
  (tries < patience.load && [...loadedAt].some(([key, time]) => time > leftAt && isSameLoad(key, request))) ||
  (tries < patience.change &&
    [...changedAt].some(([path, time]) => time > leftAt && areRelated(path, request.url)))

/** Without this wait a card that the client has just moved would jump back until the platform knows its new place. */
const waitForShown = (request: Request) =>
  Promise.all([...shown].filter(([, path]) => areRelated(path, request.url)).map(([change]) => change))

type Ask = <T>(request: Request) => Promise<ApiResponse<T>>

const load = async <T>(request: Request, ask: Ask) => {
  const isSignedOut = session.watch()
  for (let tries = 1; ; tries += 1) {
    let leftAt = 0
    const response = await sendInTurn(request, () => {
      moment += 1
      leftAt = moment
      return ask<T>(request)
    })
    // The answer to a search isn't stored, and whoever searches drops outdated ones.
    if (!response.ok || isSignedOut() || request.skipsCache) return response
    await waitForShown(request)
    if (isSignedOut() || !isOvertaken(request, leftAt, tries)) {
      loadedAt.set(getKey(request), leftAt)
      return response
    }
  }
}

const change = async <T>(request: Request, ask: Ask) => {
  moment += 1
  const leftAt = moment
  const answer = ask<T>(request).finally(() => shown.delete(answer))
  if (request.isShown) shown.set(answer, request.url)
  const response = await answer
  const isWhole = request.answersRecord && response.ok
  if (isWhole) await waitForShown(request)
  const isOutdated = isWhole && isOvertaken(request, leftAt)
  moment += 1
  // Without a clear refusal the change may have been made.
  if (!request.waitsItsTurn && !isRefusal(response)) {
    changedAt.set(request.url, moment)
    for (const [path, other] of Object.entries(alsoChanged))
      if (request.url.startsWith(path)) changedAt.set(other, moment)
  }
  if (!isOutdated) return response
  const latest = await load<T>({ ...request, method: 'get', data: undefined }, ask)
  return latest.ok ? latest : response
}

/**
 * Sends a request by way of `ask`, and asks again while the answer is outdated. What the client has decided leaves at
 * once, all else in turn.
 */
export const askForLatest = <T>(request: Request, ask: Ask) => {
  const send = () => (request.method === 'get' ? load<T>(request, ask) : change<T>(request, ask))
  return underWay.add(request.waitsItsTurn ? sendInTurn(request, send) : send())
}
