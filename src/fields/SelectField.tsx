import { Platform, StyleSheet, View } from 'react-native'
import { Picture } from '../ui/Picture'
import { Touchable } from '../ui/Touchable'
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'
import { describeField, unread } from './wholeField'

type SelectFieldProps = Omit<InputFieldProps, 'onPress' | 'ref'> & { onPress?: () => void }

const isBrowser = Platform.OS === 'web'

const styles = StyleSheet.create({
  arrow: { width: 24, height: 24 },
  whole: isBrowser ? { pointerEvents: 'box-only' } : {},
})

/** Android would show the end of a choice that is too long, and choices differ at their beginning. */
const selection = Platform.OS === 'android' ? { start: 0, end: 0 } : undefined

/** Shows a choice that its owner lets the client make in a sheet. */
export const SelectField = ({
  onPress,
  testID,
  accessibilityLabel,
  editable = true,
  ...rest
}: SelectFieldProps) => {
  const { label, placeholder } = rest
  return (
    <Touchable
      {...describeField({ accessibilityLabel, ...rest })}
      disabled={!editable}
      onPress={onPress}
      style={styles.whole}
      testID={testID}
    >
      <InputField
        {...rest}
        {...(!label && !placeholder && { 'aria-hidden': true })}
        {...unread}
        editable={false}
        selection={selection}
        rightIcon={
          <Picture source="components.inputField.arrowDown" contentFit="contain" style={styles.arrow} />
        }
      />
      {/* Keeps the finger from a long text, which would hold up the page's scroll. With "box-only" a finger that explores
          the screen for Android's screen reader would find nothing here. */}
      {!isBrowser && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </Touchable>
  )
}
