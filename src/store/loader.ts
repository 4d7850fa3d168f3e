import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import {
  attempt,
  attemptCall,
  checkIOResponse,
  checkResponse,
  forgotten,
  getErrorBasic,
  noteUnanswered,
  unusable,
} from '@/api'
import { getRetryPause, session } from '@/services'
import type { AppDispatch, RootState } from './types'

type GetError<Body> = (response: ApiResponse<Body>) => ApiError | undefined

interface Load<Body, Result> {
  call: () => Promise<ApiResponse<Body>>
  /** The part of the body that counts; the whole of it when not given. */
  pick?: (body: Body) => Result
  /** The actions that store it. */
  store: (result: Result, getState: () => RootState) => UnknownAction | UnknownAction[]
  /** What is wrong with the answer. By default the check that tells the client and the crash reports. */
  getError?: GetError<Body>
}

/** Dispatched, or called with the dispatch. It never throws. */
type Run<Result> = (dispatch: AppDispatch) => Promise<IOResult<Result>>

export interface Loader<Of, Result> {
  /** Sends the request in any case. `getError` replaces the loader's own check of the answer. */
  (of: Of, getError?: GetError<unknown>): Run<Result>
  /** Waits for the load that is under way. When there is none, it starts one that shows no toast. */
  join: (of: Of) => Run<Result>
}

const getCheckedError = (response: ApiResponse<unknown>) =>
  checkResponse(response) ? undefined : getErrorBasic(response)

const getSilentError = (response: ApiResponse<unknown>) =>
  checkIOResponse(response, false) ? undefined : getErrorBasic(response)

const readState = (_dispatch: AppDispatch, getState: () => RootState) => getState()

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

  const ask = async (dispatch: AppDispatch, of: Of, getOwnError?: GetError<unknown>) => {
    const isSignedOut = session.watch()
    const getState = () => dispatch(readState)
    const load = describe(of, getState)
    const response = await attemptCall(load.call)
    if (isSignedOut()) return { error: forgotten }

    const take = (): IOResult<Result> => {
      const error = (getOwnError ?? load.getError ?? getCheckedError)(response)
      if (error) return { error: noteUnanswered(error, response) }
      const body = response.data as Body
      const result = load.pick ? load.pick(body) : (body as unknown as Result)
      for (const action of [load.store(result, getState)].flat()) dispatch(action)
      return { result }
    }
    return (await attempt(take)) ?? { error: unusable }
  }

  const run = (dispatch: AppDispatch, of: Of, getError?: GetError<unknown>) => {
    const key = JSON.stringify(of) ?? ''
    const isSignedOut = session.watch()
    const last = retries.get(key)
    clearTimeout(last?.timer)
    const answer = ask(dispatch, of, getError).then((outcome) => {
      if (isSignedOut() || running.get(key) !== answer) return outcome
      running.delete(key)
      retries.delete(key)
      if (!outcome.error) return outcome
      const failures = (last?.failures ?? 0) + 1
      const retry = () => run(dispatch, of, getSilentError)
      retries.set(key, { failures, timer: setTimeout(retry, getRetryPause(failures)) })
      return outcome
    })
    running.set(key, answer)
    return answer
  }

  const join = (of: Of) => async (dispatch: AppDispatch) =>
    running.get(JSON.stringify(of) ?? '') ?? run(dispatch, of, getSilentError)

  return Object.assign(
    (of: Of, getError?: GetError<unknown>) => (dispatch: AppDispatch) => run(dispatch, of, getError),
    {
      join,
    },
  )
}
