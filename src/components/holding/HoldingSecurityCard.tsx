import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, Text, View } from 'react-native'
import { formatMinimalPercent } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'

interface HoldingSecurityCardProps {
  title?: string
  color?: string
  /** The weight now, in percent. */
  actual?: number
  /** The wished weight, in percent. */
  target?: number
  /** Shows the change from `actual` to `target`. */
  review?: boolean
  onPress?: () => unknown
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    /** Reaches the edges of the screen, so that a press lights up the whole row. */
    row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -margin, padding: margin },
    pressed: { backgroundColor: colors.minor },
    left: { flex: 0.8, flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
    mark: { width: grid, height: grid * 10, borderRadius: grid / 2 },
    weight: { flexShrink: 1 },
    right: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: margin },
    title: { flex: 1 },
    minor: { color: colors.contentOnBackgroundMinor },
    target: { fontSize: 12, fontFamily: 'Roboto_400Regular', fontWeight: '400' },
  })

/** One ETF inside a holding. */
export const HoldingSecurityCard = ({
  title,
  color,
  actual,
  target,
  review = false,
  onPress,
  style,
}: HoldingSecurityCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { colors } = useTheme().theme
  const hasBoth = actual !== undefined && target !== undefined
  const draw = (isPressed: boolean) => (
    <View style={[styles.row, isPressed && styles.pressed]}>
      <View style={styles.left}>
        <View style={[styles.mark, { backgroundColor: color }]} />
        <Typography size={18} weight={hasBoth && review ? 'regular' : 'semibold'} style={styles.weight}>
          {/* A weight of 0 alone counts as none. */}
          {!hasBoth && formatMinimalPercent(actual || target || undefined)}
          {hasBoth && <Text style={review && styles.minor}>{formatMinimalPercent(actual)}</Text>}
          {hasBoth && (
            <Text style={!review && [styles.minor, styles.target]}>
              {(review ? ' → ' : '/') + formatMinimalPercent(target)}
            </Text>
          )}
        </Typography>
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
