import type { UnknownAction } from '@reduxjs/toolkit'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import { checkResponse, forgotten, getErrorBasic, isCached } from '@/api'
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
 * dispatched, or called with the dispatch.
 */
export const createLoader =
  <Body, Result = Body>({ call, pick, store, slice, getError = getCheckedError }: Load<Body, Result>) =>
  async (dispatch: AppDispatch): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    const response = await call()
    if (isSignedOut()) return { error: forgotten }

    const error = getError(response)
    if (error) return { error }

    const body = response.data as Body
    const result = pick ? pick(body) : (body as unknown as Result)
    if (response.isOvertaken) return { result }
    if (slice && isCached(response) && isHeld(dispatch(readState), slice, response)) return { result }

    const actions = [store(result)].flat()
    actions.forEach((action, at) => {
      const isLast = at === actions.length - 1
      dispatch(slice && isLast ? withAnswer(action, slice, response) : action)
    })
    return { result }
  }
