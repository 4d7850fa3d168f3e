import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import {
  attempt,
  attemptCall,
  checkResponse,
  claimPlace,
  dropOvertaken,
  forgotten,
  getErrorBasic,
  isCached,
  unusable,
} from '@/api'
import { session } from '@/services'
import { isHeld, withAnswer } from './heldAnswers'
import type { AppDispatch, RootState } from './types'

interface Load<Body, Result> {
  call: () => Promise<ApiResponse<Body>>
  /** The part of the body that counts; the whole of it when not given. */
  pick?: (body: Body) => Result
  /** The action that stores it, or several. */
  store: (result: Result) => UnknownAction | UnknownAction[]
  /** The slice that keeps it. Once named, an answer that the slice holds already isn't stored again. */
  slice?: keyof RootState
  /** What is wrong with the answer. By default the check that tells the client and the crash reports. */
  getError?: (response: ApiResponse<Body>) => ApiError | undefined
}

const getCheckedError = (response: ApiResponse<unknown>) =>
  checkResponse(response) ? undefined : getErrorBasic(response)

const readState = (_dispatch: AppDispatch, getState: () => RootState) => getState()

/**
 * Builds a store-level loader: `fetchYieldsIO = () => createLoader({ call, store, slice })`. The loader is
 * dispatched, or called with the dispatch. It never throws.
 */
export const createLoader =
  <Body, Result = Body>({ call, pick, store, slice, getError = getCheckedError }: Load<Body, Result>) =>
  async (dispatch: AppDispatch): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    const response = await attemptCall(call)
    if (isSignedOut()) return { error: forgotten }

    const keepInSlice = (result: Result, slice: keyof RootState) => {
      if (!claimPlace(response, slice)) return
      if (isCached(response) && isHeld(dispatch(readState), slice, response)) return
      const actions = [store(result)].flat()
      actions.forEach((action, at) => {
        dispatch(at === actions.length - 1 ? withAnswer(action, slice, response) : action)
      })
    }

    const take = (): IOResult<Result> => {
      const error = getError(response)
      if (error) return { error }
      const body = response.data as Body
      const result = pick ? pick(body) : (body as unknown as Result)
      if (slice) keepInSlice(result, slice)
      else for (const action of dropOvertaken(response, [store(result)].flat())) dispatch(action)
      return { result }
    }

    return (await attempt(take)) ?? { error: unusable }
  }
