/*
 * Draws a vertical line at the selected index and a dot where it meets each marked series. Both
 * read the shared value `selected` in animated styles, so that a new index moves them without a
 * React render. The dots are children of the line: they take over its sideways shift and its
 * opacity, and work out just their own height.
 */
import { StyleSheet } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import type { Point } from '../Point'

interface PointerProps {
  selected: SharedValue<number>
  /** The x of index 0 and the way from one index to the next. */
  start: number
  step: number
  height: number
  /** The series that carry a mark at the selected index. */
  marked: Point[][]
}

const size = Metrics.grid * 2

/**
 * The line is 1 wide and begins at -0.5, which centres it on its x. The marker's offsets put its
 * centre on the line's top end, so translateY is simply the point's distance from the top.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    pointer: { position: 'absolute', top: 0, bottom: 0, left: -0.5, width: 1, pointerEvents: 'none' },
    line: { backgroundColor: colors.contentOnBackgroundAdditional },
    marker: {
      position: 'absolute',
      top: -size / 2,
      left: (1 - size) / 2,
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: 1,
      borderColor: colors.background,
      backgroundColor: colors.contentOnBackgroundAdditional,
    },
  })

const Marker = ({ selected, heights }: { selected: SharedValue<number>; heights: number[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const place = useAnimatedStyle(() => {
    // Index -1, or one past the end of a shorter series, finds no height, and the marker hides.
    const y = heights[selected.get()]
    return { opacity: y === undefined ? 0 : 1, transform: [{ translateY: y ?? 0 }] }
  })
  return <Animated.View style={[styles.marker, place]} />
}

/** The vertical line under the finger. It moves without being drawn again. */
export const Pointer = ({ selected, start, step, height, marked }: PointerProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const place = useAnimatedStyle(() => {
    const index = selected.get()
    // At -1 the line is hidden but rests at index 0. With start 0 and step 20, index 3 puts it at
    // 60.
    return { opacity: index < 0 ? 0 : 1, transform: [{ translateX: start + Math.max(index, 0) * step }] }
  })
  // Points count y from the bottom, translateY from the top: at height 190, a y of 40 becomes 150.
  return (
    <Animated.View style={[styles.pointer, styles.line, place]}>
      {marked.map((points, at) => (
        <Marker key={at} selected={selected} heights={points.map(({ y }) => height - y)} />
      ))}
    </Animated.View>
  )
}
