import type { IOResult } from '@/api'
import { TokenService } from '@/api'
import { crash } from '@/device'
import { session } from '@/services'
import { NetworkActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

/** How the loads of a screen have ended; nothing where there was nothing to load. */
export type Loaded = IOResult<unknown> | false | null | undefined | readonly Loaded[]

const isFailure = (loaded: Loaded): boolean =>
  Array.isArray(loaded) ? loaded.some(isFailure) : Boolean(loaded && 'error' in loaded && loaded.error)

/** Runs a screen's loads and notes under the key that they run, that they have ended, and whether one has failed. */
export const useKeyedLoad = (key: string, flag: 'loading' | 'refreshing') => {
  const dispatch = useAppDispatch()

  const hasFailed = async (load: () => Promise<Loaded>) => {
    try {
      await TokenService.refresh()
      return isFailure(await load())
    } catch (error) {
      crash.captureException(error)
      return true
    }
  }

  return async (load: () => Promise<Loaded>) => {
    const isSignedOut = session.watch()
    dispatch(NetworkActions.setIOBatchStatus({ key, [flag]: true }))
    const status = { key, [flag]: false, hasFailed: await hasFailed(load) }
    if (!isSignedOut()) dispatch(NetworkActions.setIOBatchStatus(status))
  }
}
