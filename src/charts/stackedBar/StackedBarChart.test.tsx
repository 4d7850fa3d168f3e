/*
 * Drives the bar chart with hand-made gesture calls and follows the selection through the callback
 * and the tooltip. The order counts: the layout comes first because the slots depend on it, and
 * each step starts from the selection that the last one left.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import type { PanGesture } from 'react-native-gesture-handler'
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils'
import { StackedBarChart } from './StackedBarChart'

type Call = (position: { x: number; y: number }) => void

test('a bar that keeps its tooltip stays selected when the finger lifts from it', async () => {
  const onShowTooltip = jest.fn()
  const { UNSAFE_getAllByType } = render(
    <StackedBarChart
      data={[{ values: [1] }, { values: [2], showTooltip: true }]}
      max={2}
      hideTooltip={false}
      options={[{ color: 'grey', selectedColor: 'green' }]}
      onShowTooltip={onShowTooltip}
      tooltip={(index, side) => <Text>{`${index} ${side}`}</Text>}
    />,
  )
  // The chart listens to the layout of its axis too, so the last listener is taken as the canvas.
  const canvas = UNSAFE_getAllByType(View).findLast(({ props }) => props.onLayout)
  // Two bars on 100 get slots of 50: x 49 is bar 0, 51 is bar 1 and 101 is past both.
  fireEvent(canvas!, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } })
  await act(async () => {})

  const { onUpdate, onEnd } = (getByGestureTestId('bar-chart') as PanGesture).handlers as unknown as Record<
    'onUpdate' | 'onEnd',
    Call
  >
  // Reports are queued for a frame, so they arrive after the gesture call returns.
  const hears = (index: number) => waitFor(() => expect(onShowTooltip).toHaveBeenLastCalledWith(index))
  onUpdate({ x: 49, y: 0 })
  await hears(0)
  expect(screen.getByText('0 right')).toBeTruthy()
  onUpdate({ x: 101, y: 0 })
  await hears(-1)
  onUpdate({ x: 51, y: 0 })
  await hears(1)
  onEnd({ x: 51, y: 0 })
  await act(async () => {})
  expect(screen.getByText('1 left')).toBeTruthy()
  // Bar 0 has no `showTooltip`, so lifting the finger there clears the selection.
  onEnd({ x: 49, y: 0 })
  await hears(-1)
})
