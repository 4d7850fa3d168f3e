import type { UnknownAction } from '@reduxjs/toolkit'
import { useState } from 'react'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import {
  attempt,
  attemptCall,
  checkIOResponse,
  defaultErrorMessage,
  dropOvertaken,
  forgotten,
  getAPIError,
  unusable,
} from '@/api'
import { NotificationService, session } from '@/services'

import { createChangeIO } from './changeIO'
import { showUntold } from './showUntold'
import { useAppStore } from './useAppStore'

export interface IO<Body, Result> {
  /** What the caller gets; the whole body when not given. */
  pick?: (body: Body) => Result
  /** The actions that keep the answer. */
  store?: (result: Result, body: Body) => UnknownAction | UnknownAction[]
  /**
   * Loads what a change has touched, also when no answer came: then only the platform knows what holds. The
   * change's own answer decides the result: a reload that fails shows its toast and leaves old figures.
   */
  thenReload?: () => Promise<unknown>
  /** False keeps the check silent: the caller shows its own text. */
  showError?: boolean
  /** The caller has its own words for the failures of a change that the shared check keeps silent about. */
  explainsRefusals?: boolean
  getError?: (response: ApiResponse<Body>) => ApiError
  /**
   * Asked after a failure: the change's result when the platform has carried it out all the same, else
   * undefined. A change that must not be made twice goes through `runOnceIO` instead.
   */
  lookAgain?: (response: ApiResponse<Body>) => Promise<Result | undefined>
  /** What else a failure sets off, once it has been checked. */
  onFailure?: (response: ApiResponse<Body>) => void
}

const isChange = ({ config: { method = 'get' } }: ApiResponse<unknown>) => method !== 'get'

/** What the caller of a load may choose. */
export type Load = Pick<IO<unknown, unknown>, 'showError'>

/**
 * One call after another: busy flag, call, check, store, reload, result. The busy flag is for drawing
 * only; it doesn't stop a second press. Nothing throws out of it: a load whose answer can't be stored has failed, and
 * a change that was accepted stays accepted.
 */
export const useIO = (getHookError: (response: ApiResponse<unknown>) => ApiError = getAPIError) => {
  const [running, setRunning] = useState(0)
  const appStore = useAppStore()
  const { dispatch } = appStore

  const runIO = async <Body, Result = Body>(
    call: () => Promise<ApiResponse<Body>>,
    {
      pick,
      store,
      thenReload,
      showError = true,
      explainsRefusals,
      getError = getHookError,
      lookAgain,
      onFailure,
    }: IO<Body, Result> = {},
  ): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    setRunning((count) => count + 1)
    const response = await attemptCall(call)
    const found = response.ok || isSignedOut() ? undefined : await attempt(() => lookAgain?.(response))
    let outcome: IOResult<Result>
    if (isSignedOut()) outcome = { error: forgotten }
    else if (found !== undefined) outcome = { result: found }
    else if (!checkIOResponse(response, showError)) {
      const error = (await attempt(() => getError(response))) ?? unusable
      const isUnanswered = response.status === undefined
      outcome = { error: isUnanswered ? { ...error, meta: { ...error.meta, isUnanswered } } : error }
      if (showError && !explainsRefusals && isChange(response)) showUntold(response)
      await attempt(() => onFailure?.(response))
      if (isUnanswered && !lookAgain && thenReload) await attempt(thenReload)
    } else {
      const body = response.data as Body
      let result = (pick ? undefined : body) as Result
      const isKept = await attempt(() => {
        if (pick) result = pick(body)
        for (const action of dropOvertaken(response, [store?.(result, body) ?? []].flat())) dispatch(action)
        return true
      })
      if (thenReload) await attempt(thenReload)
      outcome = isKept || isChange(response) ? { result } : { error: unusable }
      if (outcome.error && showError) NotificationService.showError(defaultErrorMessage)
    }
    setRunning((count) => count - 1)
    // Also during the reload.
    return isSignedOut() ? { error: forgotten } : outcome
  }

  return { isIO: running > 0, runIO, ...createChangeIO({ appStore, runIO, setRunning }) }
}
