import { Platform, StyleSheet } from 'react-native'
import { Picture } from '../ui/Picture'
import { Touchable } from '../ui/Touchable'
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'

type SelectFieldProps = Omit<InputFieldProps, 'onPress' | 'ref'> & { onPress?: () => void }

const styles = StyleSheet.create({ arrow: { width: 24, height: 24 }, whole: { pointerEvents: 'box-only' } })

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
  const { label, value, placeholder } = rest
  return (
    <Touchable
      accessibilityLabel={[accessibilityLabel ?? label, value || placeholder].filter(Boolean).join(', ')}
      disabled={!editable}
      onPress={onPress}
      style={styles.whole}
      testID={testID}
    >
      <InputField
        {...rest}
        {...(!label && !placeholder && { 'aria-hidden': true })}
        editable={false}
        selection={selection}
        rightIcon={
          <Picture source="components.inputField.arrowDown" contentFit="contain" style={styles.arrow} />
        }
      />
    </Touchable>
  )
}
