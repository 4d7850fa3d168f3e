/*
 * Draws shares as coloured segments of one horizontal bar. The bar has to be laid out first: its
 * width goes into state, usePercentChart turns it into segment widths, and the next render draws
 * them. Room that the shares do not fill shows the bar's own background.
 */
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { describeShares } from '../describeShares'
import type { Share } from '../Share'
import { usePercentChart } from './usePercentChart'

interface PercentChartProps {
  data: Share[]
  /** The gap between two segments. */
  itemOffset?: number
  style?: StyleProp<ViewStyle>
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      height: grid * 3,
      borderRadius: grid,
      overflow: 'hidden',
      backgroundColor: colors.primarySurface10,
    },
  })

export const PercentChart = ({ data, itemOffset = 2, style }: PercentChartProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // While this is 0 there is no room, and the segments are scaled to a width of 0.
  const [width, setWidth] = useState(0)
  // Both lists leave out shares of 0 or less, so they match each other by index but not `data`.
  const { colors, values } = usePercentChart({ width, data, itemOffset })
  return (
    <View
      {...describeShares(data)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, style]}
    >
      {values.map((value, index) => (
        <View
          key={index}
          style={{
            width: value,
            marginRight: index < values.length - 1 ? itemOffset : 0,
            backgroundColor: colors[index],
          }}
        />
      ))}
    </View>
  )
}
