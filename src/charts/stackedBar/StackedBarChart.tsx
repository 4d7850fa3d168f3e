/*
 * Draws stacked bars beside a value axis, with a tooltip at the selected bar, or a placeholder for
 * empty data. Chart reports the size of its canvas, handleDimension stores it, and
 * useStackedBarChart places the bars in it and holds the selection, which a press outside clears.
 * Bars count x from the canvas, while the tooltip is placed in the whole component, so the width
 * of the axis is measured as well.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Rect } from 'react-native-svg'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { OutsidePress } from '../../ui/OutsidePress'
import { VerticalAxis } from '../axes/VerticalAxis'
import type { Size } from '../Chart'
import { Chart, noSize } from '../Chart'
import { FromBottom } from '../FromBottom'
import { formatChartValue } from '../line/series'
import { nothingToShow } from '../nothingToShow'
import type { StackedBarChartProps } from './types'
import { useStackedBarChart } from './useStackedBarChart'

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    chart: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
    canvas: { flex: 1, marginLeft: margin },
    emptyText: { alignSelf: 'center', color: colors.contentOnBackgroundMinor },
  })

/**
 * With `hideTooltip` left at true, a bar is selected only while the finger is on it.
 */
export const StackedBarChart = ({
  data = [],
  max = 0,
  min = 0,
  options,
  tooltip,
  hideTooltip = true,
  onShowTooltip,
  onDimension,
  emptyText = nothingToShow,
  emptyContent,
  style,
}: StackedBarChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const [{ width, height }, setSize] = useState(noSize)
  // Is 0 until the axis has been laid out, and is added to the tooltip's `left`.
  const [axisWidth, setAxisWidth] = useState(0)
  const { bars, selectedIndex, onPanChange, handleResetSelection } = useStackedBarChart({
    data,
    max,
    hideTooltip,
    onShowTooltip,
    width,
    height,
  })
  // The caller hears the same size that the bars are placed with.
  const handleDimension = (size: Size) => {
    setSize(size)
    onDimension?.(size)
  }
  // All segments of a bar share their x and width, so the bottom one is enough to place the
  // tooltip. Index -1, or a bar without values, leaves `selected` undefined, and no tooltip is
  // drawn.
  const [selected] = bars[selectedIndex] ?? []
  const selectedX = selected?.position.x ?? 0
  // A tap is handed on as a finger that has lifted, so it selects a bar that may stay and clears
  // the selection anywhere else. The tooltip goes to the left from the middle of the canvas on: at
  // width 100, a bar at x 50 already gets 'left'.
  return (
    <OutsidePress onPressOutside={handleResetSelection} style={[styles.chart, style]}>
      {data.length === 0 &&
        (emptyContent ?? (
          <Typography size={14} lineHeight="small" style={styles.emptyText}>
            {emptyText}
          </Typography>
        ))}
      {data.length > 0 && (
        <>
          <VerticalAxis
            min={min}
            max={max}
            format={formatChartValue}
            onLayout={({ nativeEvent }) => setAxisWidth(nativeEvent.layout.width)}
          />
          <Chart
            style={styles.canvas}
            onDimension={handleDimension}
            onPanChange={onPanChange}
            onTap={(position) => onPanChange(position, false)}
            testID="bar-chart"
          >
            <FromBottom height={height}>
              {bars.map((segments, barIndex) =>
                segments.map(({ position, size }, index) => (
                  <Rect
                    key={`${barIndex}-${index}`}
                    {...position}
                    {...size}
                    fill={options[index]?.[barIndex === selectedIndex ? 'selectedColor' : 'color']}
                  />
                )),
              )}
            </FromBottom>
          </Chart>
        </>
      )}
      {selected &&
        tooltip(selectedIndex, selectedX >= width / 2 ? 'left' : 'right', {
          left: selectedX + axisWidth + selected.size.width / 2 + margin - 0.5,
        })}
    </OutsidePress>
  )
}
