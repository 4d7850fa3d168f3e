/*
 * Draws shares as a ring with the caller's content in its middle. `Chart` reports its size, the
 * hook turns size and shares into sectors, and the group moves their origin to the centre of the
 * canvas: 100,50 on 200 by 100.
 */
import type { ReactNode } from 'react'
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { G, Path } from 'react-native-svg'
import { Chart, noSize } from '../Chart'
import { describeShares } from '../describeShares'
import type { Share } from '../Share'
import { useDonutChart } from './useDonutChart'

interface DonutChartProps {
  data?: Share[]
  /** Stands in the middle of the ring. */
  children?: ReactNode
  /** What the middle says, for screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  chart: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})

export const DonutChart = ({ data = [], children, label, style }: DonutChartProps) => {
  const [{ width, height }, setSize] = useState(noSize)
  // Paths and colours belong together by index. A sector for the rest may follow those of `data`.
  const { paths, colors } = useDonutChart({ width, height, data })
  // With a description the view is one element to screen readers, so text in `children` goes
  // unheard unless `label` repeats it.
  return (
    <View {...describeShares(data, label)} style={[styles.chart, style]}>
      <Chart onDimension={setSize}>
        <G transform={`translate(${width / 2} ${height / 2})`}>
          {paths.map((path, index) => (
            <Path key={index} d={path} fill={colors[index]} />
          ))}
        </G>
      </Chart>
      <View style={styles.middle}>{children}</View>
    </View>
  )
}
