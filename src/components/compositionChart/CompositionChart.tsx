import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { DonutChart } from '../../charts/donut/DonutChart'
import type { Share } from '../../charts/Share'

interface CompositionChartProps {
  items: Share[]
  /** The word under the number; with children, what is read out in their place. */
  title?: string
  /** The number in the middle, if it isn't that of the items. */
  count?: number
  /** Stands in the middle instead of the number. */
  children?: ReactNode
}

const { grid } = Metrics
export const diameter = grid * 34

const styles = StyleSheet.create({
  chart: { width: diameter, height: diameter, alignSelf: 'center' },
  middle: { marginHorizontal: grid * 3 },
  count: { marginTop: grid * 9, marginBottom: grid * 11.5 },
})

export const CompositionChart = ({ items, title, count, children }: CompositionChartProps) => (
  <View style={styles.chart}>
    <DonutChart data={items} label={children ? title : [count ?? items.length, title].join(' ').trim()}>
      <View style={[styles.middle, !children && styles.count]}>
        {children ?? (
          <>
            <Typography size={32} weight="semibold" lineHeight="small" align="center">
              {count ?? items.length}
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
