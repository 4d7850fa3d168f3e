/*
 * Draws a text field with an optional prefix box that looks like a part of it. Size, error,
 * disabled and focus choose the styles, and the field and the prefix share one list of them, so
 * both change together. Whether the field is empty is tracked apart from `value`, because the
 * colour of the prefix depends on it.
 */
import { useState } from 'react'
import { View } from 'react-native'
import type { TextInputProps } from '@/device'
import { SheetTextInput, TextInput } from '@/device'
import { Typography, useTheme } from '@/theme'
import type { InputSize } from './useInputStyles'
import { useInputStyles } from './useInputStyles'

export type InputProps = TextInputProps & {
  size?: InputSize
  disabled?: boolean
  error?: boolean
  inBottomSheet?: boolean
  /** Stands before the text: "£". */
  prefix?: string
}

/** A free-standing text field; forms take those of `fields/`. */
export const Input = ({
  size = 'small',
  disabled = false,
  error = false,
  inBottomSheet = false,
  prefix,
  value,
  style,
  onFocus,
  onBlur,
  onChangeText,
  ...rest
}: InputProps) => {
  const { theme } = useTheme()
  const { baseStyles, ...sizes } = useInputStyles()
  const styles = sizes[`${size}InputStyles`]
  const [isFocused, setIsFocused] = useState(false)
  // `value` is stored beside the flag to notice when the owner passes a new one.
  const [content, setContent] = useState({ value, isEmpty: !value })
  // Setting state while rendering makes React render again at once, before the children. The
  // condition ends the loop, as the stored value then equals the new one.
  if (content.value !== value) setContent({ value, isEmpty: !value })

  // Later entries win: focus overrides the border of an error, and the caller's style overrides
  // both.
  const field = [
    baseStyles.inputBase,
    styles.base,
    styles.blurred,
    error && styles.inputError,
    disabled && baseStyles.inputDisabled,
    isFocused && styles.focused,
    style,
  ]
  const Field = inBottomSheet ? SheetTextInput : TextInput
  return (
    <View style={baseStyles.inputContainer}>
      {prefix ? (
        <View style={[field, baseStyles.appendedInput, baseStyles.inputPrefixContainer]}>
          <View style={baseStyles.inputPrefix}>
            <Typography
              align="right"
              lineHeight="small"
              style={content.isEmpty ? styles.prefixPlaceholder : styles.prefixContent}
            >
              {prefix}
            </Typography>
          </View>
        </View>
      ) : null}
      <Field
        value={value}
        editable={!disabled}
        hitSlop={4}
        keyboardAppearance={theme.isDark ? 'dark' : 'light'}
        placeholderTextColor={theme.colors.contentOnBackgroundMinor}
        selectionColor={styles.selectionColor}
        style={[field, baseStyles.inputText, prefix ? baseStyles.prependedInput : undefined]}
        onFocus={(event) => {
          onFocus?.(event)
          setIsFocused(true)
        }}
        onBlur={(event) => {
          onBlur?.(event)
          setIsFocused(false)
        }}
        onChangeText={(text) => {
          // Stores the old `value` on purpose, or the check during rendering would undo the flag.
          // With "£" and no value, typing "5" gives the prefix its content colour even if the
          // owner passes nothing back.
          setContent({ value, isEmpty: !text })
          onChangeText?.(text)
        }}
        {...rest}
      />
    </View>
  )
}
