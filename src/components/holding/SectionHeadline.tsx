import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { formatMinimalPercent, formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

type Figure = Decimal | number | null

interface SectionHeadlineProps {
  title: string
  /** The section's weight now, in percent. */
  actual?: Figure
  /** The weight that it is meant to have. */
  target?: Figure
  showTarget?: boolean
  /** What the section is worth, in pounds. */
  amount?: Figure
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    headline: { gap: grid },
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: grid },
    minor: { color: colors.contentOnBackgroundMinor },
  })

/** The platform writes null for a weight of zero; undefined means an unknown weight. */
const format = (weight?: Figure) => formatMinimalPercent(weight === null ? 0 : weight)

/** Heads the rows of one asset class in a breakdown. */
export const SectionHeadline = ({
  title,
  actual,
  target,
  showTarget,
  amount,
  style,
}: SectionHeadlineProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View accessible accessibilityRole="header" style={[styles.headline, style]}>
      <View style={styles.line}>
        <Typography size={24} weight="semibold" lineHeight="small">
          {`${title} ${format(actual)}`}
        </Typography>
        {showTarget && (
          <Typography size={12} style={styles.minor}>
            {`/ ${format(target)}`}
          </Typography>
        )}
      </View>
      {amount != null && (
        <Typography size={14} lineHeight="small" style={styles.minor}>
          {formatMoney(amount, { isFloat: true, requiredPence: true })}
        </Typography>
      )}
    </View>
  )
}
