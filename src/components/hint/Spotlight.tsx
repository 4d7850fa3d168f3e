/*
 * Dims the app around one item and puts a bubble beside it, inside a full-screen modal. Two
 * measurements feed the drawing: the layout of the modal's own view, and the item's frame within
 * that view from `useFrame`. Until both are known only the pressable backdrop is there; then
 * `cutOut` shapes the dimmed area and `place` sets the bubble and its pointer. A press outside the
 * bubble, even on the lit item, calls `onDismiss`, as does going back.
 */
import type { ReactNode, RefObject } from 'react'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { FullScreenModal } from '../modal/FullScreenModal'
import type { Frame } from './useFrame'
import { useFrame } from './useFrame'

const { grid, margin, content } = Metrics
const radius = grid * 2
/**
 * Both the distance from the item to the bubble and the side of the square that serves as pointer.
 */
const gap = grid * 3

const styleSheetCreator = ({ colors, isDark }: Theme) => ({
  ...StyleSheet.create({
    screen: { flex: 1 },
    bubble: {
      position: 'absolute',
      width: content,
      maxWidth: '100%',
      padding: margin,
      borderRadius: radius,
      backgroundColor: colors.violet,
    },
    pointer: {
      position: 'absolute',
      width: gap,
      height: gap,
      backgroundColor: colors.violet,
      transform: [{ rotate: '45deg' }],
    },
  }),
  dim: { fill: colors.bottomSheetOverlay, fillOpacity: isDark ? 0.8 : 0.5 },
})

/** The area to dim: the whole screen but for the item, with round corners. */
const cutOut = ({ x, y, width, height }: Frame, screen: Frame) => {
  // A clockwise quarter circle that ends `dx` and `dy` away from its start.
  const corner = (dx: number, dy: number) => `a${radius} ${radius} 0 0 1 ${dx} ${dy}`
  // Both outlines form one path, and `evenodd` leaves the inner one unfilled. Each straight side
  // gives up a radius at both ends: with a radius of 10, an item 100 wide gets a side of 80.
  return [
    `M0 0H${screen.width}V${screen.height}H0Z`,
    `M${x + radius} ${y}h${width - 2 * radius}${corner(radius, radius)}`,
    `v${height - 2 * radius}${corner(-radius, radius)}`,
    `h${2 * radius - width}${corner(-radius, -radius)}v${2 * radius - height}${corner(radius, -radius)}Z`,
  ].join('')
}

/** The bubble stands where there is more room, its pointer at the middle of the item. */
const place = ({ x, y, width, height }: Frame, screen: Frame) => {
  // On a screen 800 high, an item at 100 with a height of 50 has 650 under it and 100 above, so
  // the bubble goes below. Equal room puts it above.
  const isBelow = screen.height - y - height > y
  const middle = x + width / 2
  const room = screen.width - content - margin
  // Centred on the item, then kept within the margins. `Math.max` is applied last, so on a screen
  // too narrow for both margins the left one is kept.
  const left = Math.max(margin, Math.min(middle - content / 2, room))
  const side = isBelow ? { top: y + height + gap } : { bottom: screen.height - y + gap }
  // Half a gap nearer than the bubble, so the square's centre lies on the bubble's edge and only a
  // triangle sticks out.
  const tip = isBelow ? { top: y + height + gap / 2 } : { bottom: screen.height - y + gap / 2 }
  return { bubble: { left, ...side }, pointer: { left: middle - gap / 2, ...tip } }
}

type SpotlightProps = {
  target: RefObject<View | null>
  onDismiss: () => void
  /** What stands in the bubble. */
  children: ReactNode
}

/** Dims the app but for one item, and says something beside that. */
export const Spotlight = ({ target, onDismiss, children }: SpotlightProps) => {
  const { dim, ...styles } = useStyleSheet(styleSheetCreator)
  const screenRef = useRef<View>(null)
  // Only its width and height are used, as the item's frame is already relative to this view.
  const [screen, setScreen] = useState<Frame>()
  const item = useFrame(target, screenRef)
  const places = item && screen && place(item, screen)
  return (
    <FullScreenModal onBack={onDismiss}>
      <View
        ref={screenRef}
        onLayout={({ nativeEvent }) => setScreen(nativeEvent.layout)}
        style={styles.screen}
      >
        <Pressable accessibilityLabel="Close" onPress={onDismiss} style={StyleSheet.absoluteFill}>
          {item && screen && (
            <Svg width="100%" height="100%">
              <Path d={cutOut(item, screen)} fillRule="evenodd" {...dim} />
            </Svg>
          )}
        </Pressable>
        {places && (
          <>
            <View style={[styles.pointer, places.pointer]} />
            <View style={[styles.bubble, places.bubble]}>{children}</View>
          </>
        )}
      </View>
    </FullScreenModal>
  )
}
