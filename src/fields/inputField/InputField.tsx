import type { ReactElement } from 'react'
import { useImperativeHandle } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Platform, Pressable, View } from 'react-native'
import type { TextInputHandle, TextInputProps } from '@/device'
import { SheetTextInput, TextInput } from '@/device'
import { LightTheme, Typography, useTheme } from '@/theme'
import { keepFocus } from '../../ui/keepFocus'
import { FieldIcons } from './FieldIcons'
import { InputHint } from './InputHint'
import { InputLabel } from './InputLabel'
import { useFieldLayout } from './useFieldLayout'
import { useInputField } from './useInputField'
import { useInputStyles } from './useInputStyles'

export type InputFieldProps = Omit<TextInputProps, 'style'> & {
  label?: string
  hintText?: string
  errorText?: string
  isError?: boolean
  disabled?: boolean
  /** False takes no input, but keeps the usual look. */
  editable?: boolean
  size?: 'normal' | 'big'
  contentContainerStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  rightIcon?: ReactElement
  rightIconLabel?: string
  onPressRightIcon?: () => void
  prefix?: string
  inBottomSheet?: boolean
  /** For a coloured surface: the field looks light in the dark look too. */
  onColorBackground?: boolean
}

/** For a field that takes no input: a browser would otherwise focus an input that lies in a button. */
const onlyShown = { tabIndex: -1, ...(Platform.OS === 'web' && { disabled: true }) } as const

/** The text field of every form: a box with a rising label, and one line under it. */
export const InputField = ({
  label = '',
  hintText,
  errorText,
  isError = false,
  disabled = false,
  editable = true,
  size = 'normal',
  contentContainerStyle,
  style,
  rightIcon,
  rightIconLabel,
  onPressRightIcon,
  prefix,
  inBottomSheet = false,
  onColorBackground = false,
  multiline = false,
  value,
  onChangeText,
  onFocus,
  onBlur,
  placeholder,
  testID,
  ref,
  ...rest
}: InputFieldProps) => {
  const { theme } = useTheme()
  const fieldTheme = onColorBackground ? LightTheme : theme
  const { colors, isDark } = fieldTheme
  const { baseStyles, ...sizes } = useInputStyles(onColorBackground ? 'light' : undefined)
  const takesInput = editable && !disabled
  const { textInputRef, isFocused, isEmpty, isLabelPlaceholder, ...handlers } = useInputField({
    takesInput,
    value,
    onFocus,
    onBlur,
    onChangeText,
  })
  useImperativeHandle(ref, () => textInputRef.current as TextInputHandle, [inBottomSheet, takesInput])

  const isBig = size === 'big'
  const styles = isBig ? sizes.bigInputStyles : sizes.normalInputStyles
  const hasLabel = Boolean(label) && !isBig
  const isClearable = takesInput && isFocused && !isEmpty
  const hasPrefix = Boolean(prefix) && !(hasLabel && isLabelPlaceholder)
  const layout = useFieldLayout({ isBig, hasLabel, multiline })

  const Input = inBottomSheet ? SheetTextInput : TextInput
  const field = (
    <View style={[baseStyles.container, contentContainerStyle, style]}>
      <View
        style={[
          baseStyles.box,
          styles.box,
          layout.box,
          isError && baseStyles.error,
          isFocused && baseStyles.focused,
          disabled && baseStyles.disabled,
        ]}
      >
        {hasLabel && (
          <InputLabel
            title={label}
            isPlaceholder={isLabelPlaceholder}
            isBesideIcon={Boolean(rightIcon)}
            disabled={disabled}
            onColorBackground={onColorBackground}
            places={layout.label}
          />
        )}
        {hasPrefix && (
          <Typography
            lineHeight="small"
            size={isBig ? 32 : 18}
            style={[styles.prefix, { marginTop: layout.line.marginTop }, disabled && baseStyles.disabledText]}
          >
            {prefix}
          </Typography>
        )}
        <Input
          ref={textInputRef}
          accessibilityLabel={label || undefined}
          editable={takesInput}
          {...(!takesInput && onlyShown)}
          multiline={multiline}
          value={value}
          placeholder={hasLabel && isLabelPlaceholder ? undefined : placeholder}
          placeholderTextColor={colors.contentOnBackgroundMinor}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          underlineColorAndroid="transparent"
          cursorColor={colors.primary}
          selectionColor={colors.primarySurface45}
          onFocus={handlers.handleFocus}
          onBlur={handlers.handleBlur}
          onChangeText={handlers.handleChangeText}
          testID={testID}
          {...rest}
          style={[
            styles.input,
            layout.line,
            hasPrefix && styles.prefixed,
            // Room for the cross from the focus on, though it comes with the first letter: Android offers a saved login, or
            // the code of an SMS, only to a field that is laid out anew when it has the focus.
            (rightIcon || isFocused) && baseStyles.besideIcon,
            rightIcon && isFocused && baseStyles.besideIcons,
            multiline && baseStyles.multiline,
            disabled && baseStyles.disabledText,
            !takesInput && [baseStyles.untouchable, baseStyles.shortened],
          ]}
        />
        <FieldIcons
          theme={fieldTheme}
          isClearable={takesInput ? isClearable : undefined}
          onClear={handlers.handleClearText}
          isFocused={isFocused}
          rightIcon={rightIcon}
          rightIconLabel={rightIconLabel}
          onPressRightIcon={onPressRightIcon}
          style={[baseStyles.icons, { top: layout.iconTop }]}
          testID={testID}
        />
      </View>
      <InputHint {...{ hintText, errorText, isError, disabled, onColorBackground }} />
    </View>
  )
  // A field that takes no input leaves the press to whatever it stands in.
  if (!takesInput) return field
  return (
    <Pressable
      {...keepFocus}
      accessible={false}
      tabIndex={-1}
      onPress={handlers.handlePressInput}
      testID={testID}
    >
      {field}
    </Pressable>
  )
}
