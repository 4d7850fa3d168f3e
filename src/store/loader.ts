import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult, LoadWatch } from '@/api'
import {
  areLoadsWaiting,
  attempt,
  attemptCall,
  checkResponse,
  forgotten,
  getErrorBasic,
  isAnswer,
  noteLoaded,
  noteUnanswered,
  unusable,
  watchLoad,
} from '@/api'
import { getRetryPause, session } from '@/services'
import type { AppDispatch, RootState } from './types'

interface Load<Body, Result> {
  call: (dispatch: AppDispatch) => Promise<ApiResponse<Body>>
  /** The part of the body that counts; the whole of it when not given. Without that part the load has failed. */
  pick?: (body: Body) => Result | undefined
  /** The actions that store it. */
  store: (result: Result, getState: () => RootState) => UnknownAction | UnknownAction[]
  /** The app works without it: by default a failure is neither shown nor reported. */
  isMinor?: true
}

/** Shows and reports a failure as far as anybody is to know of it, and names it. */
export type Tell = (response: ApiResponse<unknown>, load: LoadWatch) => ApiError

interface How {
  tell?: Tell
  /** A press waits for it, and hears of a failure at once. */
  isAwaited?: boolean
  /** Nobody hears of its failure. When it takes the place of a repeat, the next one still tells what that would have. */
  isSilent?: boolean
}

/** Dispatched. It never throws. */
type Run<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<IOResult<Result>>

export interface Loader<Of, Result> {
  /** Sends the request in any case. Which answers are taken is always the loader's own matter. */
  (of: Of, how?: How): Run<Result>
  /** Waits for the load that is under way. When there is none, it starts one that shows no toast. */
  join: (of: Of) => Run<Result>
}

const tellAll: Tell = (response, { isNews }) => {
  checkResponse(response, isNews)
  return getErrorBasic(response)
}

const tellNobody: Tell = getErrorBasic

const silently: How = { tell: tellNobody, isSilent: true }

/**
 * Builds a store-level loader: `fetchYieldsIO = createLoader(() => ({ call, store }))`, or
 * `createLoader(({ portfolioId }: OfPortfolio) => ...)`. What has failed is asked for again by itself, with growing
 * pauses, until it has come or the client has signed out. They hear of it when that fails, too.
 */
export const createLoader = <Body, Result = Body, Of = void>(
  describe: (of: Of, getState: () => RootState) => Load<Body, Result>,
): Loader<Of, Result> => {
  const running = new Map<string, Promise<IOResult<Result>>>()
  const retries = new Map<string, { timer: ReturnType<typeof setTimeout>; failures: number; how: How }>()
  session.onEnd(() => {
    for (const { timer } of retries.values()) clearTimeout(timer)
    for (const held of [running, retries]) held.clear()
  })

  const ask = async (
    of: Of,
    { tell, isAwaited }: How,
    ...[dispatch, getState]: Parameters<Run<Result>>
  ): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    const load = watchLoad(isAwaited)
    const { call, pick, store, isMinor } = describe(of, getState)
    const response = await attemptCall(() => call(dispatch))
    if (isSignedOut()) return { error: forgotten }

    const fail = tell ?? (isMinor ? tellNobody : tellAll)
    const take = (): IOResult<Result> => {
      if (!isAnswer(response)) return { error: noteUnanswered(fail(response, load), response) }
      const body = response.data as Body
      const result = pick ? pick(body) : (body as unknown as Result)
      if (result === undefined) return { error: { code: 'empty_response' } }
      for (const action of [store(result, getState)].flat()) dispatch(action)
      noteLoaded(response)
      return { result }
    }
    const taken = await attempt(take)
    if (taken) return taken
    fail(response, load)
    return { error: unusable }
  }

  const start =
    (of: Of, how: How = {}): Run<Result> =>
    (...store) => {
      const key = JSON.stringify(of) ?? ''
      const isSignedOut = session.watch()
      const last = retries.get(key)
      clearTimeout(last?.timer)
      const answer = ask(of, how, ...store).then((outcome) => {
        if (isSignedOut() || running.get(key) !== answer) return outcome
        running.delete(key)
        retries.delete(key)
        if (!outcome.error) return outcome
        const failures = (last?.failures ?? 0) + 1
        const next = how.isSilent && last ? last.how : { ...how, isAwaited: false }
        const retry = () => {
          // Others have their first try before: one that hangs would keep them from it.
          if (areLoadsWaiting()) own.timer = setTimeout(retry, getRetryPause(1))
          else start(of, next)(...store)
        }
        const own = { failures, how: next, timer: setTimeout(retry, getRetryPause(failures)) }
        retries.set(key, own)
        return outcome
      })
      running.set(key, answer)
      return answer
    }

  const join =
    (of: Of): Run<Result> =>
    async (...store) =>
      running.get(JSON.stringify(of) ?? '') ?? start(of, silently)(...store)

  return Object.assign(start, { join })
}
