import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import {
  attempt,
  attemptCall,
  checkResponse,
  forgotten,
  getErrorBasic,
  isAnswer,
  noteUnanswered,
  unusable,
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
type Tell = (response: ApiResponse<unknown>) => ApiError

/** Dispatched. It never throws. */
type Run<Result> = (dispatch: AppDispatch, getState: () => RootState) => Promise<IOResult<Result>>

export interface Loader<Of, Result> {
  /** Sends the request in any case. Which answers are taken is always the loader's own matter. */
  (of: Of, tell?: Tell): Run<Result>
  /** Waits for the load that is under way. When there is none, it starts one that shows no toast. */
  join: (of: Of) => Run<Result>
}

const tellAll: Tell = (response) => {
  checkResponse(response)
  return getErrorBasic(response)
}

const tellNobody: Tell = getErrorBasic

/**
 * Builds a store-level loader: `fetchYieldsIO = createLoader(() => ({ call, store }))`, or
 * `createLoader(({ portfolioId }: OfPortfolio) => ...)`. What has failed is asked for again by itself, with growing
 * pauses, until it has come or the client has signed out.
 */
export const createLoader = <Body, Result = Body, Of = void>(
  describe: (of: Of, getState: () => RootState) => Load<Body, Result>,
): Loader<Of, Result> => {
  const running = new Map<string, Promise<IOResult<Result>>>()
  const retries = new Map<string, { timer: ReturnType<typeof setTimeout>; failures: number }>()
  session.onEnd(() => {
    for (const { timer } of retries.values()) clearTimeout(timer)
    for (const held of [running, retries]) held.clear()
  })

  const ask = async (of: Of, tell: Tell | undefined, ...[dispatch, getState]: Parameters<Run<Result>>) => {
    const isSignedOut = session.watch()
    const { call, pick, store, isMinor } = describe(of, getState)
    const response = await attemptCall(call)
    if (isSignedOut()) return { error: forgotten }

    const take = (): IOResult<Result> => {
      if (!isAnswer(response)) {
        const error = (tell ?? (isMinor ? tellNobody : tellAll))(response)
        return { error: noteUnanswered(error, response) }
      }
      const body = response.data as Body
      const result = pick ? pick(body) : (body as unknown as Result)
      if (result === undefined) return { error: { code: 'empty_response' } }
      for (const action of [store(result, getState)].flat()) dispatch(action)
      return { result }
    }
    return (await attempt(take)) ?? { error: unusable }
  }

  const start =
    (of: Of, tell?: Tell): Run<Result> =>
    (...store) => {
      const key = JSON.stringify(of) ?? ''
      const isSignedOut = session.watch()
      const last = retries.get(key)
      clearTimeout(last?.timer)
      const answer = ask(of, tell, ...store).then((outcome) => {
        if (isSignedOut() || running.get(key) !== answer) return outcome
        running.delete(key)
        retries.delete(key)
        if (!outcome.error) return outcome
        const failures = (last?.failures ?? 0) + 1
        const retry = () => start(of, tellNobody)(...store)
        retries.set(key, { failures, timer: setTimeout(retry, getRetryPause(failures)) })
        return outcome
      })
      running.set(key, answer)
      return answer
    }

  const join =
    (of: Of): Run<Result> =>
    async (...store) =>
      running.get(JSON.stringify(of) ?? '') ?? start(of, tellNobody)(...store)

  return Object.assign(start, { join })
}
