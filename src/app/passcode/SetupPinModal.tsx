/*
 * Collects a new passcode in two rounds on one keypad. Digits go to `first` until it is full, then
 * to `confirmation`, and once that is full too, `usePinMatching` compares them. A match hands the
 * passcode to `onPinSetup`; a mismatch clears both entries. The keypad is disabled while a result
 * shows.
 */
import { View } from 'react-native'
import { DigitKeyboard } from '@/components'
import { useStyleSheet } from '@/theme'
import { Content, Layout, SpokenTypography } from '@/ui'
import { LogoutLink } from '../lock/LogoutLink'
import { PinDisplay } from './PinDisplay'
import { setupPinScreenStyleSheetCreator } from './styles'
import { maxPinLength, usePin } from './usePin'
import { PinStatus, usePinMatching } from './usePinMatching'

interface SetupPinModalProps {
  /**
   * The promise has to resolve even if nothing could be stored. A rejection would skip `startAnew`
   * and the return to DEFAULT, and the keypad would stay disabled.
   */
  onPinSetup: (pin: string, provenAt: number) => Promise<void>
  onLogOut: (reason: string) => void
}

/** A new passcode, entered twice. */
export const SetupPinModal = ({ onPinSetup, onLogOut }: SetupPinModalProps) => {
  const styles = useStyleSheet(setupPinScreenStyleSheetCreator)
  const first = usePin()
  const confirmation = usePin()
  // Derived from the entry, so it can turn false again: a backspace while the confirmation is
  // empty cuts `first` from 4 digits to 3, and the first round is back.
  const isComplete = first.pin.length === maxPinLength
  const startAnew = () => {
    first.resetValue()
    confirmation.resetValue()
  }
  const status = usePinMatching({
    pin: confirmation.pin,
    matchingValue: first.pin,
    // If the passcode couldn't be stored, this screen stays, and asks for another one.
    onSuccessMatching: (provenAt) => onPinSetup(first.pin, provenAt).then(startAnew),
    onInvalidMatching: startAnew,
  })
  const isInvalid = status === PinStatus.INVALID
  return (
    <Layout safeTop safeBottom>
      <Content style={styles.content}>
        <View style={styles.pin}>
          <SpokenTypography weight="semibold" align="center" style={styles.title}>
            {isComplete ? 'Confirm passcode' : 'Create passcode to access the app'}
          </SpokenTypography>
          <PinDisplay
            maxPinLength={maxPinLength}
            passcode={first.pin}
            status={isComplete ? status : PinStatus.DEFAULT}
          />
          <View style={styles.confirmation}>
            {isComplete && (
              <PinDisplay maxPinLength={maxPinLength} passcode={confirmation.pin} status={status} />
            )}
          </View>
          <SpokenTypography size={14} align="center" style={[styles.error, !isInvalid && styles.noError]}>
            {isInvalid ? 'Passcodes did not match' : ' '}
          </SpokenTypography>
        </View>
        <DigitKeyboard
          disabled={status !== PinStatus.DEFAULT}
          onDigitPress={isComplete ? confirmation.setPinSymbol : first.setPinSymbol}
          onBackspacePress={confirmation.pin ? confirmation.removePinSymbol : first.removePinSymbol}
        />
        <LogoutLink onLogOut={() => onLogOut('Explicit logout')} />
      </Content>
    </Layout>
  )
}
