/*
 * Works out from the state, in one pass, each reason that keeps the client from using the app, and
 * whether the lock shows at all. `decide` builds a new object at each run; `shallowEqual` compares
 * its fields, so components are drawn again only when one has changed. For that the fields must
 * stay plain values.
 */
import { shallowEqual } from 'react-redux'
import { BiometricAuthService, getBuildNumber } from '@/services'
import type { RootState } from '@/store'
import {
  getAPIDeprecationStatus,
  getBackgroundStatus,
  getDataLoadedStatus,
  getMinimalBuildNumber,
  hasLoggedIn,
  isFullyAuthorized,
  isLockDue,
} from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { isAgreementSignNeeded } from './agreements'

const decide = (state: RootState) => {
  const { isLocked, isSetupPin, isBiometricEnabled } = state.app
  const isSignedIn = isFullyAuthorized(state)
  const isIn = hasLoggedIn(state)
  const reasons = {
    // A build number that can't be read locks nobody out.
    isAppDeprecated: Number(getBuildNumber()) < getMinimalBuildNumber(state),
    isAPIDeprecated: getAPIDeprecationStatus(state),
    isPinSetupNeeded: isIn && isSetupPin,
    isPinUnlockNeeded: isIn && (isLocked || isLockDue(state)),
    isAgreementSignNeeded: isAgreementSignNeeded(state),
    isBiometricSetupNeeded:
      isSignedIn && isBiometricEnabled === undefined && BiometricAuthService.getBiometric() !== undefined,
    isBackground: getBackgroundStatus(state),
  }
  // Kept out of `reasons`, where a true would lock the app. It counts the other way round: a
  // signed-in client sees the lock until the data is there.
  const isDataLoaded = getDataLoadedStatus(state)
  return {
    ...reasons,
    isDataLoaded,
    isAppLockVisible: (isSignedIn && !isDataLoaded) || Object.values(reasons).some(Boolean),
  }
}

export type AppLock = ReturnType<typeof decide>

/** Why the app can't be used now, if so. Decided anew at every change of the state. */
export const useAppLock = (): AppLock => useAppSelector(decide, shallowEqual)
