import { crash, updates } from '@/device'
import { useAppStore } from '@/hooks'
import { AppActions } from '@/store'

/** Gives the creation time of what it has downloaded; undefined when there is nothing newer than `known`. */
const download = async (known?: string) => {
  try {
    const offered = await updates.check()
    return offered && offered !== known ? await updates.download() : undefined
  } catch (error) {
    crash.captureException(error)
    return undefined
  }
}

/** Newer code for this very build, which the app downloads by itself. */
export const useOTAUpdate = () => {
  const { dispatch, getState } = useAppStore()

  /** Downloads what is new; the client is asked before it is installed. */
  const checkOTAUpdate = async () => {
    const time = updates.isEnabled() ? await download(getState().app.updateTime) : undefined
    if (!time) return
    dispatch(AppActions.setIsManualUpdatingEnabled(true))
    dispatch(AppActions.setUpdateTime({ time }))
  }

  const installOTAUpdateNow = async () => {
    dispatch(AppActions.setUpdateTime({}))
    await updates.reload().catch(crash.captureException)
  }

  /** `updateTime` stays in the store, so that the same download isn't offered again. */
  const installOTAUpdateLater = () => {
    dispatch(AppActions.setIsManualUpdatingEnabled(false))
  }

  return { checkOTAUpdate, installOTAUpdateNow, installOTAUpdateLater }
}
