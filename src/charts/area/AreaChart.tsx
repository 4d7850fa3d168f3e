/*
 * Draws several series in one canvas and lays a money axis over its left edge. The canvas reports
 * its size after layout, `useAreaChart` turns the data and that size into paths, and `FromBottom`
 * flips them so that y counts upwards. The range goes to both the hook and the axis, which keeps
 * the labels in step with the lines.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Path } from 'react-native-svg'
import { formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { VerticalAxis } from '../axes/VerticalAxis'
import { Chart, noSize } from '../Chart'
import { FromBottom } from '../FromBottom'
import { nothingToShow } from '../nothingToShow'
import type { AreaOptions, AreaSeries } from './types'
import { useAreaChart } from './useAreaChart'

interface AreaChartProps {
  /** Later series lie on top. */
  data?: AreaSeries[]
  /** For the series at the same place. */
  options: AreaOptions[]
  /**
   * Both ends default to 0 and aren't worked out from the data here, so the caller has to supply
   * the range.
   */
  min?: number
  max?: number
  emptyText?: string
}

const STROKE_WIDTH = 1

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
    empty: { alignSelf: 'center', color: colors.contentOnBackgroundMinor },
    axis: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  })

/** Lines and filled bands over even steps, with a money axis. */
export const AreaChart = ({
  data = [],
  options,
  min = 0,
  max = 0,
  emptyText = nothingToShow,
}: AreaChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Zero until the first layout, so the first paths are made for a canvas without width or height.
  const [size, setSize] = useState(noSize)
  // Has to stay above the return for empty data, since React needs the same hooks in each render.
  const { paths } = useAreaChart({ data, min, max, ...size })
  if (data.length === 0)
    return (
      <View style={styles.box}>
        <Typography size={14} lineHeight="small" align="center" style={styles.empty}>
          {emptyText}
        </Typography>
      </View>
    )
  // The drawing is hidden from screen readers. Paths and options are matched by index, so
  // reordering one list without the other swaps colours; a path without options gets no stroke and
  // a transparent fill.
  return (
    <View aria-hidden style={styles.box}>
      <Chart onDimension={setSize} testID="area-chart">
        <FromBottom height={size.height}>
          {paths.map((path, index) => (
            <Path
              key={index}
              d={path}
              strokeWidth={STROKE_WIDTH}
              stroke={options[index]?.stroke}
              strokeDasharray={options[index]?.dashed ? '5 2' : undefined}
              fill={options[index]?.fill ?? 'transparent'}
            />
          ))}
        </FromBottom>
      </Chart>
      <VerticalAxis min={min} max={max} format={formatMoney} style={styles.axis} />
    </View>
  )
}
