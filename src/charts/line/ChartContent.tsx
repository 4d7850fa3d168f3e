/*
 * Lays out a line chart: value labels above and below, the drawing between them, and dots, pointer
 * and event card on top. `Chart` reports its size and the finger to the hook, which answers with
 * positions, the selection and the event to show. Nothing is drawn until the canvas has a size.
 * Positions count from the bottom edge, so the lines go inside `FromBottom` and the dots are
 * placed with `bottom`.
 */
import { StyleSheet, View } from 'react-native'
import { Path } from 'react-native-svg'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { OutsidePress } from '../../ui/OutsidePress'
import { Chart } from '../Chart'
import { FromBottom } from '../FromBottom'
import { getPath } from '../paths'
import { Line } from './Line'
import { LineChartMetrics } from './LineChartMetrics'
import { Pointer } from './Pointer'
import type { LineChartProps } from './types'
import { useLineChart } from './useLineChart'

const VERTEX_STROKE_WIDTH = 1
/**
 * Half of it is taken from both coordinates to centre a dot on its point: one at 30,94 gets `left`
 * 27 and `bottom` 91.
 */
const dotSize = 6

const { grid } = Metrics
const { chartHeight, eventInfoPadding, vertexAxisHeight } = LineChartMetrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { justifyContent: 'center' },
    canvas: { height: chartHeight, flexGrow: 1 },
    valueRow: { height: vertexAxisHeight },
    // Out of the row, which would cut off larger letters.
    value: { position: 'absolute', right: 0, color: colors.contentOnBackgroundMinor },
    aboveChart: { bottom: 0 },
    underChart: { top: 0 },
    eventDot: { position: 'absolute', width: dotSize, height: dotSize, borderRadius: dotSize / 2 },
    eventInfo: { position: 'absolute', top: grid * 3 },
  })

/**
 * The row has a fixed height and is kept when `text` is empty, so the canvas does not move when
 * the labels disappear.
 */
const ValueRow = ({ text, place }: { text: string; place: 'aboveChart' | 'underChart' }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.valueRow}>
      <Typography
        size={10}
        weight="semibold"
        lineHeight="small"
        align="right"
        style={[styles.value, styles[place]]}
      >
        {text}
      </Typography>
    </View>
  )
}

export const ChartContent = <Item,>({
  data = [],
  min = 0,
  max = 0,
  smoothness = false,
  showAxis = true,
  formatter = String,
  options = [],
  eventInfo,
  ...rest
}: LineChartProps<Item>) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { colors } = useTheme().theme
  // The hook gets the same `min` and `max` as the labels, with the defaults filled in, so that the
  // text and the lines agree.
  const chart = useLineChart({ ...rest, data, min, max })
  const { size, guides, lines, eventDot, isSelecting, isOnlyOneValue } = chart
  const { width, height } = size
  // Both measures must be positive, or the lines and dots would be placed on a canvas that has not
  // been laid out.
  const hasSize = width > 0 && height > 0
  // Also governs the dashed guides. A single value has neither labels nor guides.
  const hasLabels = !isSelecting && !isOnlyOneValue
  // The card opens towards the middle: on a canvas 90 wide a dot at 30 is before 45 and has its
  // card on the right, one at 60 on the left. Without an event the value is not used.
  const isLeft = (eventDot?.x ?? 0) >= width / 2
  // `options` and `lines` match by index, and event dots take the colour of the first series.
  // While an event is shown, the pointer gets no lines to mark; otherwise it gets those without
  // `hidePointer`. The card is called for outside `Chart` but inside `OutsidePress`, whose handler
  // resets the selection.
  return (
    <OutsidePress onPressOutside={chart.handleResetSelection} style={styles.block}>
      {showAxis && <ValueRow place="aboveChart" text={hasLabels ? formatter(max) : ''} />}
      <Chart
        style={styles.canvas}
        onDimension={chart.setSize}
        onPanChange={chart.handlePanChange}
        onTap={chart.handleTap}
        testID="line-chart"
        overlay={
          <>
            {/* Views, because the drawing would cut the dots at its edges in half. */}
            {hasSize &&
              chart.eventDots.map(({ index, x, y }) => (
                <View
                  key={index}
                  style={[
                    styles.eventDot,
                    {
                      left: x - dotSize / 2,
                      bottom: y - dotSize / 2,
                      backgroundColor: options[0]?.eventColor,
                    },
                  ]}
                  testID="event-dot"
                />
              ))}
            <Pointer
              selected={chart.selected}
              start={chart.start}
              step={chart.step}
              height={height}
              marked={eventDot ? [] : lines.filter((_, index) => !options[index]?.hidePointer)}
            />
          </>
        }
      >
        {hasSize && (
          <FromBottom height={height}>
            {showAxis && hasLabels && (
              <Path
                d={guides.map((guide) => getPath(guide)).join('')}
                stroke={colors.border}
                strokeWidth={VERTEX_STROKE_WIDTH}
                strokeDasharray="5,5"
              />
            )}
            {lines.map((positions, index) => (
              <Line
                key={index}
                positions={positions}
                containerHeight={height}
                smoothness={smoothness}
                {...options[index]}
              />
            ))}
          </FromBottom>
        )}
      </Chart>
      {eventDot &&
        eventInfo?.({
          events: eventDot.events,
          side: isLeft ? 'left' : 'right',
          style: [styles.eventInfo, { left: eventDot.x + (isLeft ? -eventInfoPadding : eventInfoPadding) }],
        })}
      {showAxis && <ValueRow place="underChart" text={hasLabels ? formatter(min) : ''} />}
    </OutsidePress>
  )
}
