/*
 * Draws one holding as a row, with an optional logo, the name and the amount on the left and its
 * weight on the right. The weights take two paths: HoldingWeight gets them as they are and writes
 * the text, while the bar under it gets a single number picked from them here. With `onPress` the
 * row is put on a shadowed card that can be pressed, without it the bare row is returned.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Shadow, Typography, useStyleSheet } from '@/theme'
import { Logo } from '../../ui/Logo'
import { PercentageBar } from '../../ui/PercentageBar'
import { PressableScale } from '../../ui/PressableScale'
import { HoldingWeight } from './HoldingWeight'

interface HoldingCardProps {
  name?: string
  logo?: string | null
  /** Keeps the logo's place when there is none. */
  isEmptyLogoVisible?: boolean
  /** In pounds. */
  amount?: number | string | null
  /** The weight now, in percent. */
  actual?: number
  /** The wished weight, in percent. */
  target?: number
  color?: string
  /** Shows the change from `actual` to `target`. */
  review?: boolean
  onPress?: () => unknown
  style?: StyleProp<ViewStyle>
}

const { grid, margin, isSmallDevice } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', minHeight: grid * 7 },
    logo: { marginRight: grid * 2 },
    text: { flex: 1, gap: grid },
    amount: { color: colors.contentOnBackgroundMinor },
    weight: { marginLeft: margin, alignItems: 'flex-end', gap: grid * 2 },
    bar: { width: isSmallDevice ? 100 : 140 },
    card: { padding: margin, borderRadius: grid * 2.5 },
  })

/** One holding of a breakdown with its share. */
export const HoldingCard = ({
  name,
  logo,
  isEmptyLogoVisible = false,
  amount,
  actual,
  target,
  color,
  review = false,
  onPress,
  style,
}: HoldingCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The bar shows where the weight is going in a review and where it stands otherwise: 0.04 with a
  // target of 5 gives 0.04, or 5 in a review. `??` lets a real 0 through, and with no weight at
  // all the bar stays at 0.
  const shown = review && actual !== undefined ? (target ?? actual) : (actual ?? target ?? 0)
  // `style` belongs on the outermost element, so the row takes it only when no pressable wraps it;
  // otherwise it would apply twice.
  const row = (
    <View style={[styles.row, !onPress && style]}>
      {(logo || isEmptyLogoVisible) && <Logo uri={logo} name={name} size={24} style={styles.logo} />}
      <View style={styles.text}>
        <Typography lineHeight="small" numberOfLines={1}>
          {name}
        </Typography>
        {amount != null && (
          <Typography size={14} lineHeight="small" style={styles.amount}>
            {formatMoney(amount, { isFloat: true, displayZero: false })}
          </Typography>
        )}
      </View>
      <View style={styles.weight}>
        <HoldingWeight actual={actual} target={target} review={review} />
        <PercentageBar value={shown} color={color} style={styles.bar} />
      </View>
    </View>
  )
  if (!onPress) return row
  return (
    <PressableScale onPress={onPress} style={style}>
      <Shadow style={styles.card}>{row}</Shadow>
    </PressableScale>
  )
}
