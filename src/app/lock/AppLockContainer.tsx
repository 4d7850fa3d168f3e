import type { ReactNode } from 'react'
import { useDeferredValue, useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react'
import { StyleSheet } from 'react-native'
import { browser, ConcealableView, createValue, TouchArea } from '@/device'
import { useAppDispatch, useAppLock } from '@/hooks'
import { CustomerIOService } from '@/services'
import { trackActivity } from '@/store'
import { LockLayer } from './LockLayer'
import { useLockLogout } from './useLockLogout'
import { useLogoutCover } from './useLogoutCover'
import { useScreenSecurity } from './useScreenSecurity'

const styles = StyleSheet.create({ whole: { flex: 1 } })

/** Holds the app, and shows a lock screen in its place while it must not be used. The app stays as it is. */
export const AppLockContainer = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch()
  const lock = useAppLock()
  const { handlePinSetup, handlePinUnlock, handlePassword } = useScreenSecurity()
  // At the start the lock answers first; what it covers is then drawn in the pauses between presses.
  const isRestDue = useDeferredValue(true, !lock.isAppLockVisible)
  // Each press makes that drawing begin again. Once the passcode is right, the rest is drawn in one go, while the
  // result shows. `proof` is no plain state: its change would have to wait for the slow drawing.
  const [proof] = useState(() => createValue(false))
  const isProven = useSyncExternalStore(proof.subscribe, proof.get)
  const isPasscodeAsked = lock.isPinSetupNeeded || lock.isPinUnlockNeeded
  const logout = useLockLogout(lock.isAppLockVisible)
  const isCovered = useLogoutCover(isPasscodeAsked)
  useEffect(() => (isPasscodeAsked ? browser.conceal() : undefined), [isPasscodeAsked])
  const isConcealed = lock.isAppLockVisible || isCovered
  // Before the page below can tell its name. Not while the app is away: on Android a message itself sends it there.
  useLayoutEffect(() => {
    if (!lock.isBackground) CustomerIOService.setLocked(isConcealed)
  }, [isConcealed, lock.isBackground])
  const handleActivity = () => {
    // Touches while the passcode is asked for don't count as the client's activity: anybody may be typing.
    const isDue = !isPasscodeAsked && dispatch(trackActivity())
    return logout.endIfLeft() || isDue
  }
  return (
    <TouchArea onActivity={handleActivity} style={styles.whole}>
      <ConcealableView isConcealed={isConcealed} style={styles.whole}>
        {(isRestDue || isProven || !lock.isAppLockVisible) && children}
      </ConcealableView>
      {lock.isAppLockVisible && (
        <LockLayer
          lock={lock}
          logout={logout}
          onPinSetup={handlePinSetup}
          onProven={() => proof.set(true)}
          onPinSuccess={handlePinUnlock}
          onPassword={handlePassword}
        />
      )}
    </TouchArea>
  )
}
