/*
 * Offers a help icon whose sheet lists the pension's fees as numbered lines. A feature toggle
 * decides whether the icon appears at all.
 */
import { StyleSheet, View } from 'react-native'
import { useFeatureToggle } from '@/hooks'
import { Metrics, Typography } from '@/theme'
import type { HelpProps } from './Help'
import { Help } from './Help'

/**
 * The numbers come from the order here, and each text is also its row's key, so no two may be
 * equal.
 */
const lines = [
  'Grow your retirement savings with our tax-efficient SIPP',
  '0.15% p.a. charge',
  'Maximum fee of £200 per year (or £16.66 per month)',
]

const styles = StyleSheet.create({
  list: { gap: Metrics.grid * 2 },
  row: { flexDirection: 'row' },
  number: { minWidth: Metrics.grid * 6 },
  line: { flex: 1 },
})

/**
 * Given to Help as a function, not as an element.
 */
const renderFees = () => (
  <View style={styles.list}>
    {lines.map((line, index) => (
      <View key={line} style={styles.row}>
        <Typography style={styles.number}>{`${index + 1}. `}</Typography>
        <Typography style={styles.line}>{line}</Typography>
      </View>
    ))}
  </View>
)

/** What the pension costs, as long as it costs anything. */
export const PensionFeesHelp = ({ iconSize }: Pick<HelpProps, 'iconSize'>) => {
  const isFree = useFeatureToggle('zero-sipp-fees')
  return isFree ? null : (
    <Help title={'Brimvale\nPersonal Pension'} content={renderFees} iconSize={iconSize} />
  )
}
