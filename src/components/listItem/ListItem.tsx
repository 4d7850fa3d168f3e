/*
 * Builds a list row from a title, a subtitle and optional parts at either side, then wraps it
 * according to `onPress`. With a handler the row becomes a Touchable, without one a plain View.
 * The looks come from `useListItemStyles`, where the disabled set is laid over the default one.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { Typography, useTheme } from '@/theme'
import type { TouchableProps } from '../../ui/Touchable'
import { Touchable } from '../../ui/Touchable'
import { useListItemStyles } from './useListItemStyles'

export type ListItemProps = Omit<TouchableProps, 'children' | 'style'> & {
  /** A text takes the row's look, an element is drawn as it is. */
  title?: ReactNode
  subtitle?: ReactNode
  leftPart?: ReactNode
  rightPart?: ReactNode
  /** The last of its group has no line under it. */
  isLast?: boolean
  disabled?: boolean
  /** Whether the line under the row runs from edge to edge. */
  border?: 'indent' | 'solid'
  verticalAlign?: 'center' | 'top'
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/**
 * Only undefined and null count as absent. A `false` from `condition && part` still gets its
 * container and that container's margin, so pass null instead.
 */
const isPresent = (part: ReactNode) => part !== undefined && part !== null

/** A row of a list: menus, choices, documents. */
export const ListItem = ({
  title,
  subtitle,
  leftPart,
  rightPart,
  isLast = false,
  disabled = false,
  border = 'indent',
  verticalAlign = 'center',
  onPress,
  style,
  titleStyle,
  contentContainerStyle,
  ...rest
}: ListItemProps) => {
  const { theme } = useTheme()
  const { default: styles, disabled: muted } = useListItemStyles()
  // Later styles win, so `lastLine` comes after `content` to take its line away, and the caller's
  // style comes last. The disabled colours reach only a title or subtitle given as a string; an
  // element has to mute itself.
  const content = (
    <View
      style={[
        styles.content,
        isLast && styles.lastLine,
        verticalAlign === 'top' && styles.contentAlignTop,
        border === 'solid' ? styles.solidBorder : styles.indentBorder,
        contentContainerStyle,
      ]}
    >
      {isPresent(leftPart) && <View style={styles.leftPartContainer}>{leftPart}</View>}
      <View style={styles.textContainer}>
        {typeof title === 'string' ? (
          <Typography lineHeight="small" style={[styles.text, disabled && muted.text, titleStyle]}>
            {title}
          </Typography>
        ) : (
          title
        )}
        {typeof subtitle === 'string' ? (
          <Typography size={14} lineHeight="small" style={[styles.subtitle, disabled && muted.subtitle]}>
            {subtitle}
          </Typography>
        ) : (
          isPresent(subtitle) && <View style={styles.subtitleContainer}>{subtitle}</View>
        )}
      </View>
      {isPresent(rightPart) && <View style={styles.rightPartContainer}>{rightPart}</View>}
    </View>
  )
  // A row that can't be pressed stays out of the touch handling, and of the remaining props it
  // takes only `testID`.
  if (!onPress) {
    return (
      <View testID={rest.testID} style={style}>
        {content}
      </View>
    )
  }
  // `rest` can replace the ripple, but not the props set after it.
  return (
    <Touchable
      android_ripple={{ color: theme.colors.smoke }}
      {...rest}
      disabled={disabled}
      onPress={onPress}
      style={style}
    >
      {content}
    </Touchable>
  )
}
