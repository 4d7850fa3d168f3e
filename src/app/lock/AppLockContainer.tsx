import type { ReactNode } from 'react'
import { useDeferredValue } from 'react'
import { StyleSheet } from 'react-native'
import { ConcealableView, TouchArea } from '@/device'
import { useAppDispatch, useAppLock } from '@/hooks'
import { trackActivity } from '@/store'
import { LockLayer } from './LockLayer'
import { useScreenSecurity } from './useScreenSecurity'

const styles = StyleSheet.create({ whole: { flex: 1 } })

/** Holds the app, and shows a lock screen in its place while it must not be used. The app stays as it is. */
export const AppLockContainer = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch()
  const lock = useAppLock()
  const { handlePinSetup, handlePinUnlock } = useScreenSecurity()
  // At the start the lock answers first; what it covers is then drawn in the pauses between presses.
  const isRestDue = useDeferredValue(true, !lock.isAppLockVisible)
  const isPasscodeAsked = lock.isPinSetupNeeded || lock.isPinUnlockNeeded
  return (
    // Whoever may only be typing the passcode is not yet the client at work.
    <TouchArea onActivity={() => !isPasscodeAsked && dispatch(trackActivity())} style={styles.whole}>
      <ConcealableView isConcealed={lock.isAppLockVisible} style={styles.whole}>
        {(isRestDue || !lock.isAppLockVisible) && children}
      </ConcealableView>
      {lock.isAppLockVisible && (
        <LockLayer lock={lock} onPinSetup={handlePinSetup} onPinSuccess={handlePinUnlock} />
      )}
    </TouchArea>
  )
}
