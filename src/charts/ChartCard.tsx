import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../ui/Icon'
import { Touchable } from '../ui/Touchable'
import type { Side } from './Side'

interface ChartCardProps {
  children: ReactNode
  side: Side
  /** Places the card: `left` is its edge next to the point, from which it extends to the `side`. */
  style: StyleProp<ViewStyle>
  width?: number
  onPress: () => void
}

const { grid, margin, window } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      position: 'absolute',
      top: grid * 2,
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid,
      minHeight: grid * 11,
      padding: grid * 2,
      borderRadius: grid * 2.5,
      backgroundColor: colors.cardBackground,
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
    },
    lines: { flex: 1, gap: grid },
  })

/** Tells more about a point of a chart, beside it, and leads to what lies behind that. */
export const ChartCard = ({ children, side, style, width: widest = 158, onPress }: ChartCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { colors } = useTheme().theme
  const left = Number(StyleSheet.flatten(style)?.left ?? 0)
  // Charts stand one margin from the edges of the screen. On a small phone a card has less room than it wants.
  const room = side === 'left' ? margin + left : window.width - margin - left
  const width = Math.min(widest, room - grid)
  return (
    <Touchable
      onPress={onPress}
      style={[styles.card, style, { width, marginLeft: side === 'left' ? -width : 0 }]}
      testID="chart-card"
    >
      <View style={styles.lines}>{children}</View>
      <Icon size={16} source="arrowRight" tintColor={colors.contentOnBackgroundMinor} />
    </Touchable>
  )
}
