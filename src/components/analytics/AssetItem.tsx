/*
 * Draws one row, with the name and value on the left and the weight above a bar on the right. It
 * keeps no state and reads nothing from the store. The same `actual` feeds both the written
 * percentage and the bar.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatMinimalPercent, formatMoney, toNumber } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { PercentageBar } from '../../ui/PercentageBar'
import { TargetWeight } from '../holding/TargetWeight'

interface AssetItemProps {
  name: string
  color: string
  /** In pounds. */
  value?: Decimal
  /** In percent, as is the target. */
  actual?: Decimal
  /**
   * Handed to `TargetWeight` as it is, null or undefined included, and only when `showTarget` is
   * set.
   */
  target?: Decimal | null
  showTarget: boolean
}

const { grid, margin } = Metrics

/**
 * `share` has a fixed width and `name` takes what is left, so the bars of rows below each other
 * line up however long the names are.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: margin },
    name: { flex: 1, gap: grid },
    value: { color: colors.contentOnBackgroundMinor },
    share: { width: grid * 35, gap: grid * 2 },
  })

export const AssetItem = ({ name, color, value, actual, target, showTarget }: AssetItemProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // `accessible` joins the row into one element, so a screen reader gives the name, value and
  // weight together instead of stopping at each.
  return (
    <View accessible style={styles.row}>
      <View style={styles.name}>
        <Typography lineHeight="small" numberOfLines={2}>
          {name}
        </Typography>
        <Typography size={14} lineHeight="small" style={styles.value}>
          {formatMoney(value, { isFloat: true })}
        </Typography>
      </View>
      <View style={styles.share}>
        <Typography lineHeight="small" align="right">
          {formatMinimalPercent(actual)}
          {showTarget && <TargetWeight target={target} />}
        </Typography>
        <PercentageBar value={toNumber(actual)} color={color} />
      </View>
    </View>
  )
}
