import { Gesture } from 'react-native-gesture-handler'
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Metrics } from '@/theme'

const { height } = Metrics.window

/** A longer drag downwards closes the viewer. */
const closeThreshold = 40

/** A finger that moves further doesn't tap: it drags or swipes. */
export const tapSlop = 10

/** The viewer follows a finger downwards, and closes when that lets go far enough below. */
export const useStoryAnimations = ({ onClose }: { onClose: () => void }) => {
  const drag = useSharedValue(0)
  // The gesture's own translation counts only from where it was recognised.
  const start = useSharedValue(0)

  /** A gesture serves one view: each page needs its own. */
  const createPanGesture = () =>
    Gesture.Pan()
      .activeOffsetY([-tapSlop, tapSlop])
      .failOffsetX([-tapSlop, tapSlop])
      .onBegin(({ absoluteY }) => {
        'worklet'
        start.set(absoluteY)
      })
      .onUpdate(({ absoluteY }) => {
        'worklet'
        drag.set(absoluteY - start.get())
      })
      .onEnd(({ absoluteY }, isReleased) => {
        'worklet'
        if (isReleased && absoluteY - start.get() > closeThreshold) scheduleOnRN(onClose)
        else drag.set(withTiming(0))
      })

  const animatedStyle = useAnimatedStyle(() => {
    const drags = [-height, 0, closeThreshold, height]
    return { transform: [{ translateY: interpolate(drag.get(), drags, [0, 0, closeThreshold, height / 2]) }] }
  })

  return { createPanGesture, animatedStyle }
}
