/*
 * Makes a box and its label one pressable row, which works even if its owner never stores the
 * answer. A press reports the new answer and shows it at once, without waiting for `value` to come
 * back. The row carries the role, the state and the press, and hands the same tick to the box.
 */
import type { ComponentProps } from 'react'
import { useState } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Checkbox } from '../ui/Checkbox'
import { Touchable } from '../ui/Touchable'

type CheckboxFieldProps = Omit<ComponentProps<typeof Checkbox>, 'checked' | 'style' | 'testID'> & {
  label?: string
  value?: boolean
  onValueChange?: (value: boolean) => void
  style?: StyleProp<ViewStyle>
  textSize?: number
  labelStyle?: StyleProp<TextStyle>
  testID?: string
}

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: grid * 9 },
  label: { marginLeft: grid * 2, flexShrink: 1 },
})

export const CheckboxField = ({
  label,
  disabled = false,
  value = false,
  onValueChange,
  style,
  textSize = 14,
  testID,
  labelStyle,
  ...rest
}: CheckboxFieldProps) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  // `value` is the form's last answer, `checked` the one on show. From false, a press gives {
  // value: false, checked: true }; once the form passes true, both become true.
  const [tick, setTick] = useState({ value, checked: value })
  // The tick follows the form, which may be reset.
  if (tick.value !== value) setTick({ value, checked: value })
  const handlePress = () => {
    onValueChange?.(!tick.checked)
    // Storing the present `value` keeps the next render from undoing the press.
    setTick({ value, checked: !tick.checked })
  }
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: tick.checked, disabled }}
      aria-invalid={rest.isError}
      disabled={disabled}
      hitSlop={grid}
      onPress={handlePress}
      style={[styles.row, style]}
      testID={testID}
    >
      <Checkbox {...rest} checked={tick.checked} disabled={disabled} />
      <Typography
        size={textSize}
        style={[styles.label, disabled && { color: contentOnBackgroundMinor }, labelStyle]}
      >
        {label}
      </Typography>
    </Touchable>
  )
}
