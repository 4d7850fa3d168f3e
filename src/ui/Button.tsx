import type { StyleProp, ViewStyle } from 'react-native'
import { ActivityIndicator, Keyboard, Platform, View } from 'react-native'
import { AnalyticService } from '@/services'
import type { IconName } from '@/theme'
import { Typography, useTheme } from '@/theme'
import { Icon } from './Icon'
import type { TouchableProps } from './Touchable'
import { Touchable } from './Touchable'
import { useButtonStyles } from './useButtonStyles'

export type ButtonType = 'primary' | 'secondary' | 'outline' | 'outlineOnColor' | 'text'

type ButtonProps = Omit<TouchableProps, 'children' | 'onPress' | 'style' | 'disabled'> & {
  title?: string
  type?: ButtonType
  size?: 'big' | 'small'
  disabled?: boolean
  block?: boolean
  rounded?: boolean
  /** Shows that something runs. The button ignores presses by itself until its handler has settled. */
  loading?: boolean
  icon?: IconName<24>
  iconColor?: string
  onPress?: () => unknown
  style?: StyleProp<ViewStyle>
}

/**
 * A press on a disabled button ends the typing, so that the field can say what is wrong. In a browser each press outside
 * a field does so.
 */
const endTyping = Platform.OS === 'web' ? undefined : () => Keyboard.dismiss()

export const Button = ({
  title = '',
  type = 'primary',
  size = 'big',
  disabled = false,
  block = false,
  rounded = false,
  loading = false,
  icon,
  iconColor,
  onPress,
  style,
  ...rest
}: ButtonProps) => {
  const { theme } = useTheme()
  const { base, ...looks } = useButtonStyles()
  const press = () => {
    AnalyticService.trackEvent('button_press', { title })
    return onPress?.()
  }
  const look = looks[type] ?? looks.primary
  const isBig = size !== 'small'
  const titleColor = (disabled ? look.disabledText : look.defaultText).color
  const container = [
    base.button,
    isBig ? base.big : base.small,
    look.defaultContainer,
    disabled && look.disabledContainer,
    rounded && base.roundedContainer,
    block && [base.block, base.wide],
  ]
  const spinner = <ActivityIndicator color={look.defaultText.color} />
  const drawContent = (pressed: boolean) => {
    if (loading) return spinner
    return (
      <>
        {icon && <Icon size={24} source={icon} tintColor={iconColor ?? titleColor} style={base.icon} />}
        <Typography
          size={isBig ? 18 : 16}
          lineHeight="small"
          weight={type === 'primary' || type === 'secondary' || !looks[type] ? 'semibold' : 'regular'}
          align="center"
          style={[base.text, look.defaultText, pressed && look.pressedText, disabled && look.disabledText]}
        >
          {title}
        </Typography>
      </>
    )
  }
  return (
    <View style={[base.container, block && base.block, block && { minHeight: isBig ? 52 : 40 }, style]}>
      {onPress ? (
        <Touchable
          accessibilityLabel={title}
          accessibilityState={{ disabled, busy: loading }}
          // In front, where the round corners cut it off: behind the title it would fill the whole rectangle.
          android_ripple={{ color: theme.colors.border, foreground: true }}
          hitSlop={isBig ? undefined : 2}
          {...rest}
          disabled={disabled}
          onTouchStart={disabled && !loading ? endTyping : undefined}
          burst="last"
          onPress={press}
          waitingSign={spinner}
          style={container}
        >
          {({ pressed }) => drawContent(pressed)}
        </Touchable>
      ) : (
        <View style={container}>{drawContent(false)}</View>
      )}
    </View>
  )
}
