/*
 * Lays out one row with a coloured mark and the caller's figures on the left, and the title with
 * an optional arrow on the right. The layout sits in one function that takes the pressed state, so
 * the pressable row and the plain one look alike until a finger is down.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

export interface HoldingSecurityRowProps {
  title?: string
  color?: string
  onPress?: () => unknown
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

/**
 * The negative margin takes the row out over its parent's side margin, and the equal padding
 * brings the content back in line. That fits a parent with a side margin of `Metrics.margin`. The
 * two halves share the width as 0.8 to 1, so the figures get about 44% of it.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    /** Reaches the edges of the screen, so that a press lights up the whole row. */
    row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -margin, padding: margin },
    pressed: { backgroundColor: colors.minor },
    left: { flex: 0.8, flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
    mark: { width: grid, height: grid * 10, borderRadius: grid / 2 },
    figures: { flexShrink: 1 },
    right: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: margin },
    title: { flex: 1 },
  })

/** An ETF's colour in the bar above, the figures that it is given, and its title. */
export const HoldingSecurityRow = ({
  title,
  color,
  onPress,
  style,
  children,
}: HoldingSecurityRowProps & { children: ReactNode }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { colors } = useTheme().theme
  // Touchable hands over `pressed` through a function as its child, and a row without `onPress`
  // has no such state and passes false.
  const draw = (isPressed: boolean) => (
    <View style={[styles.row, isPressed && styles.pressed]}>
      <View style={styles.left}>
        <View style={[styles.mark, { backgroundColor: color }]} />
        <View style={styles.figures}>{children}</View>
      </View>
      <View style={styles.right}>
        <Typography size={14} align="right" numberOfLines={1} style={styles.title}>
          {title}
        </Typography>
        {onPress && <Icon size={16} source="arrowRight" tintColor={colors.contentOnBackgroundMinor} />}
      </View>
    </View>
  )
  if (!onPress) return <View style={style}>{draw(false)}</View>
  return (
    <Touchable onPress={onPress} style={style}>
      {({ pressed }) => draw(pressed)}
    </Touchable>
  )
}
