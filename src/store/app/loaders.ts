import { fetchAppVersions } from '@/api'
import { createLoader } from '../loader'
import { AppActions } from './slice'

/** The lowest build that the platform still serves. */
export const fetchAppVersionsIO = createLoader(() => ({
  call: fetchAppVersions,
  store: (minimalBuildNumber) => AppActions.setMinimalBuildNumber({ minimalBuildNumber }),
}))
