/*
 * Sets a bullet or an icon beside a text in a row. The text properties go to the bullet as well,
 * so both share size and line height.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { IconName, TypographyProps } from '@/theme'
import { getLineHeight, Metrics, Typography, useTheme } from '@/theme'
import { Icon } from './Icon'

type UnorderedTypographyProps = Omit<TypographyProps, 'style'> & {
  /** Of the row. */
  style?: StyleProp<ViewStyle>
  /**
   * Reaches both the bullet and the text, while `style` reaches the row alone.
   */
  textStyle?: StyleProp<TextStyle>
  /** Stands in place of the bullet. */
  icon?: IconName<16>
}

const { grid } = Metrics

/**
 * `flex: 1` gives the text the rest of the row, so its wrapped lines start under its first word
 * and not under the bullet.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row' },
  icon: { justifyContent: 'center' },
  text: { flex: 1, flexWrap: 'wrap', marginLeft: grid * 2 },
  bigText: { marginLeft: grid * 4 },
})

/** One line of a bulleted list. */
export const UnorderedTypography = ({
  children,
  style,
  size = 16,
  icon,
  textStyle,
  ...rest
}: UnorderedTypographyProps) => {
  const { theme } = useTheme()
  // The icon's box is as high as one line of text, which centres the icon on the first line even
  // when the text wraps. Above size 16 `bigText` comes last, so its wider margin also beats one
  // from `textStyle`.
  return (
    <View style={[styles.container, style]}>
      {icon ? (
        <View style={[styles.icon, { height: getLineHeight(size, rest.lineHeight ?? 'medium') }]}>
          <Icon size={16} source={icon} tintColor={theme.colors.secondary} />
        </View>
      ) : (
        <Typography {...rest} size={size} style={textStyle}>
          •
        </Typography>
      )}
      <Typography {...rest} size={size} style={[styles.text, textStyle, size > 16 && styles.bigText]}>
        {children}
      </Typography>
    </View>
  )
}
