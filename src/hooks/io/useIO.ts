import type { UnknownAction } from '@reduxjs/toolkit'
import { useState } from 'react'
import type { ApiError, ApiResponse, IOResult } from '@/api'
import {
  attempt,
  attemptCall,
  checkIOResponse,
  defaultErrorMessage,
  forgotten,
  getAPIError,
  isRefusal,
  namesError,
  noteLoaded,
  noteUnanswered,
  unusable,
  watchLoad,
} from '@/api'
import { NotificationService, session, waitForReload } from '@/services'
import type { Loader, Tell } from '@/store'
import { isLogout } from '@/store'

import { createChangeIO } from './changeIO'
import { showUntold } from './showUntold'
import { useAppStore } from './useAppStore'

export interface IO<Body, Result> {
  /** What the caller gets; the whole body when not given. */
  pick?: (body: Body) => Result
  /** The actions that keep the answer. */
  store?: (result: Result, body: Body) => UnknownAction | UnknownAction[]
  /**
   * Loads what the change may have affected, also when no answer came. When this fails, the change still counts as
   * made; a toast is this function's own matter. After a success nobody waits for it longer than for a moment.
   */
  thenReload?: () => Promise<unknown>
  /** False keeps the check silent: the caller shows its own text. */
  showError?: boolean
  /**
   * A press waits for this load. So it tells at once, not only when it has failed again, and also what the shared check
   * keeps silent about.
   */
  isAwaited?: boolean
  /** The caller has its own words for the failures of a change that the shared check keeps silent about. */
  explainsRefusals?: boolean
  getError?: (response: ApiResponse<Body>) => ApiError
  /**
   * Asked when no clear answer came: the change's result if the platform has carried it out all the same, else
   * undefined. A change that must not be made twice goes through `runOnceIO` instead.
   */
  lookAgain?: (response: ApiResponse<Body>) => Promise<Result | undefined>
  /**
   * An earlier try got no answer, so a refusal may only mean that it was carried out. By default this is remembered
   * from the last try.
   */
  isRepeat?: boolean
  /** What else a failure sets off, once it has been checked. */
  onFailure?: (response: ApiResponse<Body>) => void
}

const isChange = ({ config: { method = 'get' } }: ApiResponse<unknown>) => method !== 'get'

/** What the caller of a load may choose. */
export type Load = Pick<IO<unknown, unknown>, 'showError' | 'isAwaited'>

/** Changes of which nobody knows how they have ended. */
const unclear = new Set<string>()
session.onEnd(() => unclear.clear())

/**
 * Whether a change that has failed may have been made all the same. Not after a clear refusal, unless it answers a
 * second try or is a 404: then the first try may have been carried out, and have left nothing to delete.
 */
const mayBeMade = (response: ApiResponse<unknown>, isRepeat: boolean) =>
  !isRefusal(response) || response.status === 404 || isRepeat

/**
 * Sends requests, each with all that belongs to it: busy flag, check, store, reload, result. The busy flag is for
 * drawing only; it doesn't stop a second press. Nothing here throws: a load whose answer can't be stored has failed,
 * and a change that was accepted stays accepted.
 */
export const useIO = (getHookError: (response: ApiResponse<unknown>) => ApiError = getAPIError) => {
  const [running, setRunning] = useState(0)
  const appStore = useAppStore()
  const { dispatch } = appStore

  const whileBusy = <End>(task: Promise<End>) => {
    setRunning((count) => count + 1)
    return task.finally(() => setRunning((count) => count - 1))
  }

  /** Whether a press waits for the load. Once the session has ended, the client sees why nothing comes. */
  const isStillAwaited = (isAwaited = false) => isAwaited && !isLogout(appStore.getState())

  const look = async <Body, Result>(
    response: ApiResponse<Body>,
    { lookAgain, isRepeat }: IO<Body, Result>,
  ): Promise<Result | undefined> => {
    const { method, url } = response.config
    const name = `${method} ${url}`
    const found =
      response.ok || !lookAgain || !mayBeMade(response, isRepeat ?? unclear.has(name))
        ? undefined
        : await attempt(() => lookAgain(response))
    if (response.ok || found !== undefined) unclear.delete(name)
    else if (lookAgain && !isRefusal(response)) unclear.add(name)
    return found
  }

  const run = async <Body, Result = Body>(
    call: () => Promise<ApiResponse<Body>>,
    io: IO<Body, Result>,
  ): Promise<IOResult<Result>> => {
    const { pick, store, thenReload, showError = true, getError = getHookError, onFailure } = io
    const isSignedOut = session.watch()
    const { isNews } = watchLoad(io.isAwaited)
    const response = await attemptCall(call)
    const found = isSignedOut() ? undefined : await look(response, io)
    if (isSignedOut()) return { error: forgotten }
    if (found !== undefined) return { result: found }

    // A call that broke names no method: it may have been a change.
    const isTold: typeof isNews = (failure) => failure.config.method !== 'get' || isNews(failure)
    if (!checkIOResponse(response, showError, isTold)) {
      const error = noteUnanswered((await attempt(() => getError(response))) ?? unusable, response)
      if (showError && !io.explainsRefusals && (isChange(response) || isStillAwaited(io.isAwaited)))
        showUntold(response)
      await attempt(() => onFailure?.(response))
      if (error.meta?.isUnanswered && !io.lookAgain && thenReload) await attempt(thenReload)
      return { error }
    }

    const body = response.data as Body
    let result = (pick ? undefined : body) as Result
    const keep = () => {
      if (pick) result = pick(body)
      for (const action of [store?.(result, body) ?? []].flat()) dispatch(action)
      return true
    }
    const isKept = (isChange(response) || !namesError(response)) && (await attempt(keep))
    if (thenReload) await waitForReload(attempt(thenReload))
    if (isKept) noteLoaded(response)
    if (isKept || isChange(response)) return { result }
    if (showError && isTold(response)) NotificationService.showError(defaultErrorMessage)
    return { error: unusable }
  }

  const runIO = <Body, Result = Body>(
    call: () => Promise<ApiResponse<Body>>,
    io: IO<Body, Result> = {},
  ): Promise<IOResult<Result>> => {
    const isSignedOut = session.watch()
    // The client may also sign out during the reload.
    return whileBusy(run(call, io)).then((outcome) => (isSignedOut() ? { error: forgotten } : outcome))
  }

  /** One of the store's loaders, with this hook's busy flag and its words for a failure. */
  const runLoad = async <Of, Result>(
    loader: Loader<Of, Result>,
    of: Of,
    { showError = true, isAwaited }: Load = {},
  ): Promise<IOResult<Result>> => {
    const tell: Tell = (response, load) => {
      if (checkIOResponse(response, showError, load.isNews)) {
        // The loader also refuses some answers with the status 200, which this check lets pass.
        if (showError && load.isNews(response)) NotificationService.showLoadError(defaultErrorMessage)
        return unusable
      }
      if (showError && isStillAwaited(load.isAwaited)) showUntold(response)
      return getHookError(response)
    }
    return whileBusy(dispatch(loader(of, { tell, isAwaited, isSilent: !showError })))
  }

  return { isIO: running > 0, whileBusy, runIO, runLoad, ...createChangeIO({ appStore, runIO, whileBusy }) }
}
