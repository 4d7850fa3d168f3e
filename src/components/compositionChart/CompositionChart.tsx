import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { DonutChart } from '../../charts/donut/DonutChart'
import type { Share } from '../../charts/Share'

interface CompositionChartProps {
  items: Share[]
  /** The word under the number of items. */
  title?: string
  /** Stands in the middle instead of the number. */
  children?: ReactNode
}

const { grid } = Metrics
const diameter = grid * 34

const styles = StyleSheet.create({
  chart: { width: diameter, height: diameter, alignSelf: 'center' },
  middle: { marginHorizontal: grid * 3 },
  count: { marginTop: grid * 9, marginBottom: grid * 11.5 },
})

export const CompositionChart = ({ items, title, children }: CompositionChartProps) => (
  <View style={styles.chart}>
    <DonutChart data={items}>
      <View style={[styles.middle, !children && styles.count]}>
        {children ?? (
          <>
            <Typography size={32} weight="semibold" lineHeight="small" align="center">
              {items.length}
            </Typography>
            <Typography size={14} lineHeight="small" align="center">
              {title}
            </Typography>
          </>
        )}
      </View>
    </DonutChart>
  </View>
)
