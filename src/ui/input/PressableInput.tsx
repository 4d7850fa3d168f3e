/*
 * Draws a touchable box with the styles of `Input` and a line of text inside. It holds no state:
 * whether it looks focused, wrong or disabled is up to its owner.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Typography } from '@/theme'
import type { TouchableProps } from '../Touchable'
import { Touchable } from '../Touchable'
import type { InputSize } from './useInputStyles'
import { useInputStyles } from './useInputStyles'

type PressableInputProps = Omit<TouchableProps, 'children' | 'style' | 'disabled'> & {
  /**
   * The touchable's own `disabled` and `style` types are left out above and declared more narrowly
   * here; the largest size is not on offer.
   */
  size?: Exclude<InputSize, 'huge'>
  disabled?: boolean
  error?: boolean
  focused?: boolean
  placeholder?: string
  value?: string
  style?: StyleProp<ViewStyle>
}

/** Looks like an input, opens something instead of taking text. */
export const PressableInput = ({
  size = 'small',
  disabled = false,
  error = false,
  focused = false,
  placeholder = '',
  value = '',
  style,
  ...rest
}: PressableInputProps) => {
  const { baseStyles, ...sizes } = useInputStyles()
  const styles = sizes[`${size}InputStyles`]
  // The text styles among these do nothing on a box.
  const box = StyleSheet.flatten([
    baseStyles.inputContainer,
    baseStyles.inputBase,
    styles.base,
    error && styles.inputError,
    disabled && baseStyles.inputDisabled,
    focused && styles.focused,
  ]) as ViewStyle
  // A caller may replace the label and the hit area through `rest`. An empty `value` falls back to
  // the placeholder, both in the label and in the text, which then takes the placeholder's colour.
  return (
    <Touchable
      accessibilityLabel={value || placeholder}
      hitSlop={4}
      {...rest}
      disabled={disabled}
      style={[box, style]}
    >
      <Typography style={value ? baseStyles.inputValue : baseStyles.inputPlaceholder}>
        {value || placeholder}
      </Typography>
    </Touchable>
  )
}
