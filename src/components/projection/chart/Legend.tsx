import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Picture } from '../../../ui/Picture'
import { Tab } from '../../../ui/Tab'
import { Tabs } from '../../tabs/Tabs'
import type { getLegend } from './getLegend'
import { LegendViewType } from './getLegend'

interface LegendProps {
  /** Of the values. */
  year: number
  values: ReturnType<typeof getLegend>
  view: LegendViewType
  onViewChange: (view: LegendViewType) => void
}

const { grid } = Metrics

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: grid * 2 },
  tabs: { flexGrow: 0, width: grid * 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, paddingVertical: grid / 2 },
  label: { flexGrow: 1 },
  value: { flexShrink: 1 },
  line: { width: grid * 4, height: 2 },
  block: { width: grid * 4, height: grid * 4, borderRadius: grid / 2 },
  others: { marginTop: grid * 3 },
})

const bands = [
  { name: 'exceptional', label: 'Exceptional', shape: styles.line },
  { name: 'good', label: 'Good', shape: styles.block },
  { name: 'expected', label: 'Expected', shape: styles.block },
  { name: 'poor', label: 'Poor', shape: styles.block },
  { name: 'worstCase', label: 'Very poor', shape: styles.line },
] as const

const views = [
  { title: '£', type: LegendViewType.MONEY },
  { title: '%', type: LegendViewType.PERCENT },
]

const Row = ({ label, value, children }: { label: string; value: string; children: ReactNode }) => (
  <View accessible style={styles.row}>
    {children}
    <Typography size={14} style={styles.label}>
      {label}
    </Typography>
    <Typography size={14} align="right" style={styles.value}>
      {value}
    </Typography>
  </View>
)

export const Legend = ({ year, values, view, onViewChange }: LegendProps) => {
  const { colors } = useTheme().theme
  return (
    <View testID="projection-legend">
      <View style={styles.header}>
        <Typography weight="semibold" style={styles.label}>
          {year}
        </Typography>
        <Tabs style={styles.tabs}>
          {views.map(({ title, type }) => (
            <Tab key={title} title={title} active={view === type} onPress={() => onViewChange(type)} />
          ))}
        </Tabs>
      </View>
      {bands.map(({ name, label, shape }) => (
        <Row key={name} label={label} value={values[name]}>
          <View style={[shape, { backgroundColor: colors[name] }]} />
        </Row>
      ))}
      <View style={styles.others}>
        <Row label="Contributions" value={values.contributions}>
          <Picture source="components.chart.dashed" style={styles.line} />
        </Row>
        {values.target && (
          <Row label="Target" value={values.target}>
            <View style={[styles.line, { backgroundColor: colors.target }]} />
          </Row>
        )}
      </View>
    </View>
  )
}
