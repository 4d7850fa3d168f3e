import { TokenService } from '@/api'
import { crash } from '@/device'
import { session } from '@/services'
import { NetworkActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

/** Runs a screen's loads and notes under the key that they run, and that they have ended, however they did. */
export const useKeyedLoad = (key: string, flag: 'loading' | 'refreshing', load: () => Promise<unknown>) => {
  const dispatch = useAppDispatch()

  const refreshAndLoad = async () => {
    await TokenService.refresh()
    await load()
  }

  return async () => {
    const isSignedOut = session.watch()
    dispatch(NetworkActions.setIOBatchStatus({ key, [flag]: true }))
    await refreshAndLoad().catch(crash.captureException)
    if (!isSignedOut()) dispatch(NetworkActions.setIOBatchStatus({ key, [flag]: false }))
  }
}
