import { Gesture } from 'react-native-gesture-handler'
import { scheduleOnRN } from 'react-native-worklets'
import type { Point } from './Point'

export interface ChartTouch {
  /**
   * A worklet, called for every move of the finger and once, with `active` false, when it lifts. The position is
   * counted from the canvas's top left corner and may lie outside.
   */
  onPanChange?: (position: Point, active: boolean) => void
  onTap?: (position: Point) => void
  testID?: string
}

/** A finger that moves sideways or rests belongs to the chart, one that moves up or down to the screen. */
export const createChartGesture = ({ onPanChange, onTap, testID = 'chart' }: ChartTouch) => {
  const follow = ({ x, y }: Point) => {
    'worklet'
    onPanChange?.({ x, y }, true)
  }
  const leave = ({ x, y }: Point) => {
    'worklet'
    onPanChange?.({ x, y }, false)
  }
  const drag = Gesture.Pan().activeOffsetX([-4, 4]).failOffsetY([-8, 8]).withTestId(testID)
  const rest = Gesture.Pan().activateAfterLongPress(300)
  for (const pan of [drag, rest]) pan.onStart(follow).onUpdate(follow).onEnd(leave)
  const tap = Gesture.Tap()
    .withTestId(`${testID}-tap`)
    .onEnd(({ x, y }) => {
      'worklet'
      if (onTap) scheduleOnRN(onTap, { x, y })
    })
  return Gesture.Race(drag, rest, tap)
}
