import type { ComponentProps, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { RadioButton } from '../ui/RadioButton'
import { Touchable } from '../ui/Touchable'

type RadioFieldProps<Value> = Omit<ComponentProps<typeof RadioButton>, 'checked'> & {
  label?: string
  /** The option's own value; `value` is the form's. */
  initialValue: Value
  value?: Value | null
  onChangeText?: (value: Value) => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: grid * 9 },
  // It doesn't grow: on a phone, an option that could would take a whole line from those beside it.
  label: { marginLeft: grid * 2, flexShrink: 1 },
})

/** One option of several that share a form field. */
export const RadioField = <Value,>({
  label,
  initialValue,
  disabled = false,
  value,
  onChangeText,
  style,
  testID,
  children,
  ...rest
}: RadioFieldProps<Value>) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  const checked = value === initialValue
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={grid}
      onPress={() => onChangeText?.(initialValue)}
      style={[styles.row, style]}
      testID={testID}
    >
      <RadioButton {...rest} checked={checked} disabled={disabled} />
      {children ?? (
        <Typography size={14} style={[styles.label, disabled && { color: contentOnBackgroundMinor }]}>
          {label}
        </Typography>
      )}
    </Touchable>
  )
}
