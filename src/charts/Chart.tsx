import type { ReactNode } from 'react'
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native'
import { Platform, StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Svg from 'react-native-svg'
import type { ChartTouch } from './createChartGesture'
import { createChartGesture } from './createChartGesture'

export interface Size {
  width: number
  height: number
}

export const noSize: Size = { width: 0, height: 0 }

interface ChartProps extends ChartTouch {
  /** Drawing elements. */
  children?: ReactNode
  /** Views that lie over the drawing. */
  overlay?: ReactNode
  onDimension?: (size: Size) => void
  /** Unset, the canvas fills the free space. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ free: { flex: 1 } })

// Without its own layer, a browser paints the whole drawing again whenever something moves over it or beside it.
const ownLayer = Platform.OS === 'web' && ({ willChange: 'transform' } as ViewStyle)

/** What charts are drawn on. */
export const Chart = ({
  children,
  overlay,
  onDimension,
  style = styles.free,
  onPanChange,
  onTap,
  testID,
}: ChartProps) => {
  const gesture = createChartGesture({ onPanChange, onTap, testID })
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout
    onDimension?.({ width, height })
  }
  const canvas = (
    <View onLayout={handleLayout} style={style} testID={testID}>
      <Svg width="100%" height="100%" style={[StyleSheet.absoluteFill, ownLayer]}>
        {children}
      </Svg>
      {overlay}
    </View>
  )
  if (!onPanChange) return canvas
  return (
    // In a browser the page still scrolls when the finger moves up or down.
    <GestureDetector gesture={gesture} touchAction="pan-y">
      {canvas}
    </GestureDetector>
  )
}
