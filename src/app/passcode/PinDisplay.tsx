/*
 * Turns the length of an entry and its status into a row of dots. Once there is a result, its
 * colour replaces the count, and a wrong entry also shakes the row.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'
import { PinStatus } from './usePinMatching'

interface PinDisplayProps {
  maxPinLength: number
  passcode: string
  status: PinStatus
}

const at = (translateX: number) => ({ transform: [{ translateX }] })

const shake = {
  animationName: { '0%': at(0), '20%': at(-12), '40%': at(12), '60%': at(-8), '80%': at(8), '100%': at(0) },
  animationDuration: 400,
}

const styleSheetCreator = ({ colors, isDark }: Theme) =>
  StyleSheet.create({
    row: { width: 160, flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'center' },
    dot: { width: 16, height: 16, borderRadius: 8 },
    // On black, the palest grey would look like a digit that has been entered.
    empty: { backgroundColor: colors.smoke, opacity: isDark ? 0.3 : 1 },
    filled: { backgroundColor: colors.primary },
    valid: { backgroundColor: colors.statusSuccess },
    invalid: { backgroundColor: colors.statusError },
  })

/** Shows how many digits have been entered, never which. */
export const PinDisplay = ({ maxPinLength, passcode, status }: PinDisplayProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The shake is in the style only while this holds, so the return to DEFAULT lets the next wrong
  // entry start it anew.
  const isInvalid = status === PinStatus.INVALID
  const places = Array.from({ length: maxPinLength }, (_, place) => place)
  // With two digits and DEFAULT, places 0 and 1 are filled. VALID and INVALID colour every place,
  // even if nothing was typed, as after a biometric success; their styles come later in the list
  // and override `filled`.
  return (
    <Animated.View
      accessible
      accessibilityLabel={`${passcode.length} of ${maxPinLength} digits entered`}
      style={[styles.row, isInvalid && shake]}
    >
      {places.map((place) => (
        <View
          key={place}
          style={[
            styles.dot,
            place < passcode.length || status !== PinStatus.DEFAULT ? styles.filled : styles.empty,
            status === PinStatus.VALID && styles.valid,
            isInvalid && styles.invalid,
          ]}
        />
      ))}
    </Animated.View>
  )
}
