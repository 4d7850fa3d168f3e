import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult, LoadWatch } from '@/api'
import {
  attempt,
  attemptCall,
  checkResponse,
  forgotten,
  getErrorBasic,
  isAnswer,
  noteUnanswered,
  unusable,
  watchLoad,
} from '@/api'
import { getRetryPause, session } from '@/services'
import type { AppDispatch, RootState } from './types'

interface Load<Body, Result> {
  call: () => Promise<ApiResponse<Body>>
  /** The part of the body that counts; the whole of it when not given. Without that part the load has failed. */
  pick?: (body: Body) => Result | undefined
  /** The actions that store it. */
  store: (result: Result, getState: () => RootState) => UnknownAction | UnknownAction[]
  /** The app works without it: by default a failure is neither shown nor reported. */
  isMinor?: true
}

/** Shows and reports a failure as far as anybody is to know of it, and names it. */
type Tell = (response: ApiResponse<unknown>, isNews: LoadWatch['isNews']) => ApiError

/** Dispatched. It never throws. */
type Run<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<IOResult<Result>>

export interface Loader<Of, Result> {
  /**
   * Sends the request in any case. Which answers are taken is always the loader's own matter. `isAwaited`: a press waits
   * for it, and hears of a failure at once.
   */
  (of: Of, tell?: Tell, isAwaited?: boolean): Run<Result>
  /** Waits for the load that is under way. When there is none, it starts one that shows no toast. */
  join: (of: Of) => Run<Result>
}

const tellAll: Tell = (response, isNews) => {
  if (isNews(response)) checkResponse(response)
  return getErrorBasic(response)
}

const tellNobody: Tell = (response) => getErrorBasic(response)

/**
 * Builds a store-level loader: `fetchYieldsIO = createLoader(() => ({ call, store }))`, or
 * `createLoader(({ portfolioId }: OfPortfolio) => ...)`. What has failed is asked for again by itself, with growing
 * pauses, until it has come or the client has signed out. They hear of it when that fails, too.
 */
export const createLoader = <Body, Result = Body, Of = void>(
  describe: (of: Of, getState: () => RootState) => Load<Body, Result>,
): Loader<Of, Result> => {
  const running = new Map<string, Promise<IOResult<Result>>>()
  const retries = new Map<string, { timer: ReturnType<typeof setTimeout>; failures: number; tell?: Tell }>()
  session.onEnd(() => {
    for (const { timer } of retries.values()) clearTimeout(timer)
    for (const held of [running, retries]) held.clear()
  })

  const ask = async (
    of: Of,
    [tell, isAwaited]: [tell?: Tell, isAwaited?: boolean],
    ...[dispatch, getState]: Parameters<Run<Result>>
  ): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    const { isNews, noteSuccess } = watchLoad(isAwaited)
    const { call, pick, store, isMinor } = describe(of, getState)
    const response = await attemptCall(call)
    if (isSignedOut()) return { error: forgotten }

    const name = tell ?? (isMinor ? tellNobody : tellAll)
    const take = (): IOResult<Result> => {
      if (!isAnswer(response)) return { error: noteUnanswered(name(response, isNews), response) }
      const body = response.data as Body
      const result = pick ? pick(body) : (body as unknown as Result)
      if (result === undefined) return { error: { code: 'empty_response' } }
      for (const action of [store(result, getState)].flat()) dispatch(action)
      noteSuccess(response)
      return { result }
    }
    const taken = await attempt(take)
    if (taken) return taken
    name(response, isNews)
    return { error: unusable }
  }

  const start =
    (of: Of, ...how: [tell?: Tell, isAwaited?: boolean]): Run<Result> =>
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
        const [tell] = how
        const failures = (last?.failures ?? 0) + 1
        const retry = () => start(of, tell)(...store)
        retries.set(key, { failures, tell, timer: setTimeout(retry, getRetryPause(failures)) })
        return outcome
      })
      running.set(key, answer)
      return answer
    }

  const join =
    (of: Of): Run<Result> =>
    async (...store) => {
      const key = JSON.stringify(of) ?? ''
      // In place of a repeat that is due, this one tells what that would have told.
      const { tell } = retries.get(key) ?? { tell: tellNobody }
      return running.get(key) ?? start(of, tell)(...store)
    }

  return Object.assign(start, { join })
}
