import { session } from '@/services'
import type { ApiResponse } from '../ApiResponse'
import { isRefusal } from '../errors'
import type { Request } from './createClient'
import { getQuery } from './etag'

// One rule tells whether an answer is outdated: a change that was made, or a later load of the same, overtakes what
// was asked before it. An overtaken load is asked again, so nobody above ever sees an old answer after a newer one.

/** Counts what happens. */
let moment = 0

/** Path -> when a change there was last answered. */
const changedAt = new Map<string, number>()

/** Path, query and purpose -> when the latest load that was answered had left. */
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

const parse = (path: string) => {
  const [root = '', id] = path.replace(/\?.*/, '').split('/').filter(Boolean)
  return { root: sameRecords[root] ?? root, id: Number(id) || undefined }
}

/** Whether a change on the one path may show in the answer of the other: not when they name different records. */
const areRelated = (path: string, other: string) => {
  const [one, two] = [parse(path), parse(other)]
  return one.root === two.root && (!one.id || !two.id || one.id === two.id)
}

/** Tries after which an answer counts although it has been overtaken again. */
const patience = 3

const getKey = (request: Request) => `${request.url} ${getQuery(request)} ${request.skipsCache}`

const isOvertaken = (request: Request, leftAt: number) =>
  leftAt < (loadedAt.get(getKey(request)) ?? 0) ||
  [...changedAt].some(([path, time]) => time > leftAt && areRelated(path, request.url))

const load = async <T>(request: Request, ask: () => Promise<ApiResponse<T>>) => {
  const isSignedOut = session.watch()
  for (let tries = 1; ; tries += 1) {
    moment += 1
    const leftAt = moment
    const response = await ask()
    if (!response.ok || isSignedOut()) return response
    // Else a card that the client has just moved would jump back until the platform knows.
    await Promise.all(
      [...shown].filter(([, path]) => areRelated(path, request.url)).map(([change]) => change),
    )
    if (isSignedOut() || tries === patience || !isOvertaken(request, leftAt)) {
      loadedAt.set(getKey(request), leftAt)
      return response
    }
  }
}

const change = async <T>(request: Request, ask: () => Promise<ApiResponse<T>>) => {
  const answer = ask().finally(() => shown.delete(answer))
  if (request.isShown) shown.set(answer, request.url)
  const response = await answer
  moment += 1
  // Without a clear answer it may have been made.
  if (!request.waitsItsTurn && !isRefusal(response)) changedAt.set(request.url, moment)
  return response
}

/** Sends a request by way of `ask`, as often as it takes. */
export const askInOrder = <T>(request: Request, ask: () => Promise<ApiResponse<T>>) =>
  request.method === 'get' ? load(request, ask) : change(request, ask)
