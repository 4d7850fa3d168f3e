import { deviceInfo } from '@/device'
import { useAppStore } from '@/hooks'
import { AppStoreService, getVersionNumber } from '@/services'
import { AppActions, getRecommendedAppVersion, getSkippedAppVersions } from '@/store'

/** Milliseconds by which a release must be newer than this build: the store's review takes days. */
const leastDistance = 7 * 24 * 60 * 60 * 1000

/** False for days that can't be read. */
const isMuchNewer = (released = '', built = '') => Date.parse(released) - Date.parse(built) >= leastDistance

/** A newer version in the store. */
export const useStoreUpdate = () => {
  const { dispatch, getState } = useAppStore()

  const checkStoreUpdate = async () => {
    dispatch(AppActions.setRecommendedAppVersion({}))
    const { version, currentVersionReleaseDate } = await AppStoreService.getAppReleaseInfo()
    if (!version || version === getVersionNumber()) return
    const isSkipped = getSkippedAppVersions(getState()).includes(version)
    if (!isSkipped && isMuchNewer(currentVersionReleaseDate, deviceInfo.build.date))
      dispatch(AppActions.setRecommendedAppVersion({ version }))
  }

  /** That version isn't offered again. */
  const installStoreUpdateLater = () => {
    const version = getRecommendedAppVersion(getState())
    if (!version) return
    dispatch(AppActions.setSkippedAppVersion({ version }))
    dispatch(AppActions.setRecommendedAppVersion({}))
  }

  return {
    checkStoreUpdate,
    installStoreUpdateNow: AppStoreService.redirectToAppStore,
    installStoreUpdateLater,
  }
}
