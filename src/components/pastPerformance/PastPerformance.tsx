/*
 * Shows the past returns of a preset as four summary cards, a table with one row for each year,
 * and a small print. The figures of the cards come straight from the preset, while
 * `usePastPerformance` supplies the sorted years and names the best and the worst. Cards and table
 * both draw their figures with Return, so sign and colour follow one rule.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { compare, formatPercent } from '@/services'
import type { Theme, TypographyProps } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Card } from '../../ui/Card'
import { SmallPrint } from '../../ui/SmallPrint'
import type { PresetProps } from './usePastPerformance'
import { usePastPerformance } from './usePastPerformance'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { gap: margin },
    cards: { gap: grid * 2 },
    pair: { flexDirection: 'row', gap: grid * 2 },
    card: { flex: 1 },
    cardContent: { padding: grid * 3, gap: grid },
    minor: { color: colors.contentOnBackgroundMinor },
    row: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingVertical: grid * 2,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
  })

/**
 * The non-breaking spaces hold the dash together with the words on both sides when the line wraps.
 */
const source =
  'Source: Bloomberg. The table is a hypothetical example of how this portfolio might have grown, based on past ' +
  'data of the ETFs that are now in our managed portfolios. Returns are shown after fees, but exclude trading ' +
  'costs such as spreads. It is for illustration only\u00a0—\u00a0results aren’t guaranteed, and the asset mix ' +
  'may change. Investments can fall as well as rise, so you may get back less than you invested. Past ' +
  'performance is not a guide to future performance.'

/**
 * `style` comes after the spread props, so the colour chosen here replaces any style that a caller
 * passes.
 */
const Return = ({ figure, ...text }: TypographyProps & { figure: Decimal }) => {
  const { secondary, statusError } = useTheme().theme.colors
  // Only a figure above zero gets the `secondary` colour: `7.33` reads `+7.33%` in it, while
  // `-0.92` and `0` take `statusError`.
  return (
    <Typography {...text} style={{ color: compare(figure, 0) > 0 ? secondary : statusError }}>
      {formatPercent(figure, { withPlus: true })}
    </Typography>
  )
}

/**
 * With a year the label reads `Best year, 2021`; without one, as for the average or when no year
 * matches the figure, it is the label alone. `accessible` joins label and figure into one element
 * for screen readers.
 */
const Summary = ({ label, year, figure }: { label: string; year?: string; figure: Decimal }) => {
  const { border } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View accessible style={styles.card}>
      <Card hasShadow={false} borderColor={border} borderWidth={1} contentStyle={styles.cardContent}>
        <Typography size={14} lineHeight="small" style={styles.minor}>
          {year ? `${label}, ${year}` : label}
        </Typography>
        <Return figure={figure} size={18} weight="semibold" lineHeight="small" />
      </Card>
    </View>
  )
}

/** How a preset would have done in past years. */
export const PastPerformance = ({ preset }: PresetProps) => {
  // The hooks stand before the early return because React needs the same hooks in the same order
  // at each render. `usePastPerformance` copes with a missing preset and then gives an empty list.
  const styles = useStyleSheet(styleSheetCreator)
  const { sortedYearly, bestYear, worstYear } = usePastPerformance({ preset })
  // A missing preset, a null one and one without a past all end here as nothing to draw.
  const figures = preset?.past_performance
  if (!figures) return null
  return (
    <View style={styles.block}>
      <View style={styles.cards}>
        <View style={styles.pair}>
          <Summary label="Avg. annual return" figure={figures.average_annual_return} />
          <Summary label="Best year" year={bestYear} figure={figures.best_year} />
        </View>
        <View style={styles.pair}>
          <Summary label="Worst year" year={worstYear} figure={figures.worst_year} />
          <Summary label="Worst 12 mo. period" figure={figures.worst_12m_period} />
        </View>
      </View>
      <View>
        <View style={styles.row}>
          <Typography size={14} style={styles.minor}>
            Year
          </Typography>
          <Typography size={14} style={styles.minor}>
            Annual returns
          </Typography>
        </View>
        {sortedYearly.map(([year, figure]) => (
          <View key={year} accessible style={styles.row}>
            <Typography size={14}>{year}</Typography>
            <Return figure={figure} size={14} />
          </View>
        ))}
      </View>
      <SmallPrint>{source}</SmallPrint>
    </View>
  )
}
