/*
 * Draws the unlock screen and merges two proofs: typed digits, judged by `useEnterPin`, and a
 * finger or a face, asked for by `useBiometricVerify`. Either one colours the dots as valid and is
 * reported twice, first through `onProven`, then through `onPinSuccess`.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { DigitKeyboard } from '@/components'
import { useAppSelector } from '@/hooks'
import { getOwner } from '@/store'
import { Typography, useStyleSheet } from '@/theme'
import { Content, Layout, SpokenTypography } from '@/ui'
import { LogoutLink } from '../lock/LogoutLink'
import { PinDisplay } from './PinDisplay'
import { enterPinScreenStyleSheetCreator } from './styles'
import { useBiometricVerify } from './useBiometricVerify'
import { useEnterPin } from './useEnterPin'
import { maxPinLength } from './usePin'
import { PinStatus } from './usePinMatching'

interface EnterPinModalProps {
  /** Called as soon as the screen shows that the passcode was right. */
  onProven: () => void
  /** Called when that has been shown for a moment. */
  onPinSuccess: (provenAt: number) => void
  /**
   * Gets its reason from the link below the keypad, or from `useEnterPin` when no attempt is left.
   */
  onLogOut: (reason: string) => void
}

/** Milliseconds in which the result reaches the screen. */
const paintTime = 30

/** Asks whoever holds the phone for the passcode. */
export const EnterPinModal = ({ onProven, onPinSuccess, onLogOut }: EnterPinModalProps) => {
  const styles = useStyleSheet(enterPinScreenStyleSheetCreator)
  // With `||`, an empty first name also falls back to 'investor'.
  const firstName = useAppSelector((state) => getOwner(state)?.first_name) || 'investor'
  const { pin, status, setPinSymbol, removePinSymbol } = useEnterPin({ onPinSuccess, onLogOut })
  const { isVerified, biometricType, handleTryBiometricVerify } = useBiometricVerify({
    onSuccess: onPinSuccess,
  })
  // `status` knows only of typed digits, so a biometric success has to be added here for the dots
  // and for `onProven`.
  const isProven = isVerified || status === PinStatus.VALID
  useEffect(() => {
    if (!isProven) return
    // The wait lets the valid dots be drawn first. At 30 ms it ends some 1470 ms before
    // `onPinSuccess`, which follows after `resultTime`, 1500 ms. An `onProven` that changes with
    // each render would restart it.
    const timer = setTimeout(onProven, paintTime)
    return () => clearTimeout(timer)
  }, [isProven, onProven])

  const isInvalid = status === PinStatus.INVALID
  return (
    <Layout safeTop safeBottom>
      <Content style={styles.content}>
        <View style={styles.pin}>
          <Typography weight="semibold" align="center" style={styles.greeting}>
            {`Hello, ${firstName}!`}
          </Typography>
          <PinDisplay
            maxPinLength={maxPinLength}
            passcode={pin}
            status={isProven ? PinStatus.VALID : status}
          />
          <SpokenTypography size={14} align="center" style={[styles.error, !isInvalid && styles.noError]}>
            {isInvalid ? 'Incorrect passcode' : ' '}
          </SpokenTypography>
        </View>
        <DigitKeyboard
          biometricType={biometricType}
          disabled={status !== PinStatus.DEFAULT}
          onDigitPress={setPinSymbol}
          onBackspacePress={removePinSymbol}
          onBiometricPress={handleTryBiometricVerify}
        />
        <LogoutLink onLogOut={() => onLogOut('Forgot pin logout')} />
      </Content>
    </Layout>
  )
}
