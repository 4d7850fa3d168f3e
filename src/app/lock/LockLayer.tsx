import { useEffect } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { back } from '@/device'
import type { AppLock } from '@/hooks'
import { LockedLogout } from '@/screens/flows'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { FadeIn } from '@/ui'
import { EnterPinModal } from '../passcode/EnterPinModal'
import { SetupPinModal } from '../passcode/SetupPinModal'
import { AgreementsModal } from './AgreementsModal'
import { AppUpgradeModal } from './AppUpgradeModal'
import { BiometricSetupModal } from './BiometricSetupModal'
import { LoadingModal } from './LoadingModal'
import type { LockLogout } from './useLockLogout'

interface LockLayerProps {
  lock: AppLock
  logout: LockLogout
  /** In both, `provenAt` is when the passcode was entered, in ms since the epoch. */
  onPinSetup: (pin: string, provenAt: number) => Promise<void>
  onPinSuccess: (provenAt: number) => void
  /** The password was given in place of the passcode. */
  onPassword: (enteredAt: number) => void
  /** The lock shows that it will open, and takes no more presses. */
  onProven: () => void
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    layer: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      backgroundColor: colors.background,
    },
    screen: { flex: 1 },
  })

/** Of all reasons to lock the app, the first in this order decides which screen shows. */
const LockScreen = ({ lock, logout, onPinSetup, onPinSuccess, onProven, onPassword }: LockLayerProps) => {
  const { isHeldBack, logOut, stay } = logout
  if (lock.isAPIDeprecated || lock.isAppDeprecated) return <AppUpgradeModal />
  if (isHeldBack)
    return (
      <LockedLogout
        onPassword={(enteredAt) => {
          stay()
          onPassword(enteredAt)
        }}
        onCancel={stay}
      />
    )
  if (lock.isPinSetupNeeded) return <SetupPinModal onPinSetup={onPinSetup} onLogOut={logOut} />
  if (lock.isPinUnlockNeeded)
    return <EnterPinModal onPinSuccess={onPinSuccess} onProven={onProven} onLogOut={logOut} />
  if (lock.isAgreementSignNeeded) return <AgreementsModal />
  if (lock.isBiometricSetupNeeded) return <BiometricSetupModal />
  return lock.isDataLoaded ? null : <LoadingModal onLogOut={logOut} />
}

export const LockLayer = (props: LockLayerProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  useEffect(() => back.hold(), [])
  // A phone's keyboard would go on writing into the field under the lock.
  useEffect(() => Keyboard.dismiss(), [])
  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <FadeIn style={styles.screen}>
        <LockScreen {...props} />
      </FadeIn>
      {/* The phone's list of open apps shows the last picture of each. */}
      {props.lock.isBackground && <View style={styles.layer} />}
    </View>
  )
}
