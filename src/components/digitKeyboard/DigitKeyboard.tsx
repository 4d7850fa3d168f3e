/*
 * Turns touches, presses and an attached keyboard's keys into calls of the owner's handlers.
 * Digits and deletion go through `type`, whichever way they come, and the biometric key goes
 * straight to `press`; so `press` is the one place where a disabled keypad is silenced and the
 * vibration given.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BiometricKind } from '@/device'
import { haptics, keys } from '@/device'
import { Metrics } from '@/theme'
import { DigitKey } from './DigitKey'
import { useKeyTouches } from './useKeyTouches'

type DigitKeyboardProps = {
  /** What the phone can recognise its owner by; without it the key is missing. */
  biometricType?: BiometricKind
  disabled?: boolean
  onDigitPress: (digit: string) => void
  onBackspacePress: () => void
  onBiometricPress?: () => void
}

const { margin, isSmallDevice } = Metrics

const styles = StyleSheet.create({
  keyboard: { marginHorizontal: margin, gap: isSmallDevice ? 0 : margin },
  row: { flexDirection: 'row' },
})

const digits = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
]

/**
 * Spread onto the key, so the fields must be named like the props of `DigitKey`.
 */
const biometricKeys = {
  FACE: { icon: 'components.digitKeyboard.face', name: 'Unlock with your face' },
  FINGERPRINT: { icon: 'components.digitKeyboard.fingerprint', name: 'Unlock with your fingerprint' },
} as const

/** The keypad of the app lock. It keeps nothing of what is typed. */
export const DigitKeyboard = ({
  biometricType,
  disabled = false,
  onDigitPress,
  onBackspacePress,
  onBiometricPress,
}: DigitKeyboardProps) => {
  // Returns a handler instead of acting at once. Without an action the key still vibrates, and it
  // remains pressable, because `DigitKey` gets a function in any case.
  const press = (action?: () => void) => () => {
    if (disabled) return
    haptics.tap()
    action?.()
  }
  const view = useRef<View>(null)
  // Deletion goes by the name "Backspace" here, in `handleKey` and in `getHandlers`; any other key
  // is passed on as a digit.
  const type = (key: string) => press(key === 'Backspace' ? onBackspacePress : () => onDigitPress(key))()
  // Lets through one digit or Backspace: "7" types, "Enter" and "F1" don't. As an effect event it
  // sees the current props, although the listener is set up only once.
  const handleKey = useEffectEvent((key: string) => {
    if (/^(\d|Backspace)$/.test(key)) type(key)
  })
  // What `listen` returns serves as the effect's cleanup.
  useEffect(() => keys.listen(view.current, handleKey), [])
  const { around, getHandlers } = useKeyTouches(type)
  const drawDigit = (digit: string) => <DigitKey key={digit} label={digit} {...getHandlers(digit)} />
  return (
    <View {...around} ref={view} style={styles.keyboard}>
      {digits.map((row) => (
        <View key={row[0]} style={styles.row}>
          {row.map(drawDigit)}
        </View>
      ))}
      <View style={styles.row}>
        {biometricType ? (
          <DigitKey label="" {...biometricKeys[biometricType]} onPress={press(onBiometricPress)} />
        ) : (
          <DigitKey label="" />
        )}
        {drawDigit('0')}
        {/* A picture, as the app's font has no such letter and not every browser takes one from another font. */}
        <DigitKey label="←" name="Delete" icon="navigation.header.backButton" {...getHandlers('Backspace')} />
      </View>
    </View>
  )
}
