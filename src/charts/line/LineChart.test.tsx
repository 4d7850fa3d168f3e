/*
 * Tests the line chart in two ways: the geometry alone, as plain numbers, and the rendered chart,
 * driven through its gesture handlers. Rendered tests go through `draw`, which also supplies the
 * layout, then move the finger and wait for `onShowTooltip` before they look at the screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import type { PanGesture } from 'react-native-gesture-handler'
import { getByGestureTestId } from 'react-native-gesture-handler/jest-utils'
import { Circle } from 'react-native-svg'
import { OutsidePressProvider } from '../../ui/OutsidePress'
import type { Point } from '../Point'
import { getLineGeometry } from './getLineGeometry'
import { LineChart } from './LineChart'

const series = (...values: number[]) =>
  values.map((value, index) => ({ date: `2024-05-0${index + 1}`, value }))

const size = { width: 100, height: 190 }

test.each([
  [
    'values spread over the whole canvas',
    series(0, 5, 10),
    [
      [0, 2],
      [50, 94],
      [100, 188],
    ],
  ],
  ['a single value stands in the middle', series(7), [[50, 131.6]]],
])('%s', (_, data, expected) => {
  // The full range takes 188 of the 190 pixels, and nothing lies below 2. So 5 of 10 gives 94, 7
  // gives 131.6, and 0 is raised to 2.
  const { lines } = getLineGeometry({ data: [data], min: 0, max: 10, ...size })
  expect(lines[0]!.map(({ x, y }) => [x, Number(y.toFixed(1))])).toEqual(expected)
})

test('values that never change lie on the bottom', () => {
  const { lines } = getLineGeometry({ data: [series(4, 4)], min: 4, max: 4, ...size })
  expect(lines[0]!.map(({ y }) => y)).toEqual([2, 2])
})

test('all events of a local day share the dot of its point', () => {
  const events = [
    { date: '2024-05-02T23:30:00', item: 'late' },
    { date: '2024-05-02', item: 'buy' },
    { date: '2024-06-01', item: 'outside' },
  ]
  // The event in June matches no point and is left out. The other two keep their order in one dot.
  const { eventDots } = getLineGeometry({ data: [series(0, 10)], events, max: 10, ...size })
  expect(eventDots).toEqual([{ index: 1, x: 100, y: 188, events: ['late', 'buy'] }])
})

interface Finger {
  onUpdate: (position: Point) => void
  onEnd: (position: Point) => void
}

const onShowTooltip = jest.fn()
// The mock is shared, and one test compares its whole list of calls, so calls from earlier tests
// must go.
beforeEach(() => onShowTooltip.mockClear())

const draw = async (data = [series(0, 5, 10), series(1, 2, 3, 4)], range = { min: 0, max: 10 }) => {
  const { UNSAFE_getAllByType } = render(
    <OutsidePressProvider testID="app">
      <LineChart
        data={data}
        {...range}
        events={[{ date: '2024-05-02', item: 'buy' }]}
        onShowTooltip={onShowTooltip}
        eventInfo={({ events, side }) => <Text>{`${events.join()} ${side}`}</Text>}
      />
    </OutsidePressProvider>,
  )
  // Nothing is measured in a test, so the canvas gets its size by hand. Without it the chart would
  // draw neither lines nor dots.
  const canvas = UNSAFE_getAllByType(View).find(({ props }) => props.onLayout)
  fireEvent(canvas!, 'layout', { nativeEvent: { layout: { width: 90, height: 190 } } })
  // The gestures take their new measures a moment later.
  await act(async () => {})
}

/** React hears of the finger with the next frame. */
const hears = (index: number) => waitFor(() => expect(onShowTooltip).toHaveBeenLastCalledWith(index))

/**
 * Calls the handlers directly, past the distances and delays that a real finger must overcome. The
 * gesture for a long press has no id of its own.
 */
const finger = (gesture = 'line-chart') =>
  (getByGestureTestId(gesture) as PanGesture).handlers as unknown as Finger

test('the caller hears which point of the first series lies under the finger, until it lifts', async () => {
  await draw()
  expect(onShowTooltip.mock.calls).toEqual([[-1]])

  // The longer second series sets the step: 90 over 3 gaps is 30, so the nearest point changes at
  // 15. The index still ends at 2, the last point of the first series.
  for (const [x, index] of [
    [14, 0],
    [16, 1],
    [500, 2],
    [-20, 0],
  ] as const) {
    finger().onUpdate({ x, y: 100 })
    // Neighbouring expectations differ, so the call from the previous move cannot satisfy this
    // one.
    await hears(index)
  }
  finger().onEnd({ x: -20, y: 100 })
  await hears(-1)
})

test('the dots of a single day lie wholly on the canvas', async () => {
  await draw([series(105), series(100)], { min: 100, max: 105 })
  // Unclamped, the centres would be at 188 and 2, and dots with a radius of 4 would be cut off.
  // They are moved to 186 and 4.
  const dots = screen.UNSAFE_getAllByType(Circle).map(({ props }) => [props.cy - props.r, props.cy + props.r])
  expect(dots).toEqual([
    [182, 190],
    [0, 8],
  ])
})

test('labels make room while the finger rests on the chart', async () => {
  await draw()
  expect(screen.getByText('10')).toBeTruthy()
  finger().onUpdate({ x: 60, y: 100 })
  await hears(2)
  expect(screen.queryByText('10')).toBeNull()
})

test('a tap on an event shows its card until something else is pressed', async () => {
  await draw()
  // The dot stands at 30, 96; a thumb is less exact.
  finger('line-chart-tap').onEnd({ x: 40, y: 110 })
  await hears(1)
  // The dot at 30 is left of the middle, 45, so its card is on the right.
  expect(screen.getByText('buy right')).toBeTruthy()

  // Stands for a press elsewhere in the app, which the provider at the root passes on to the
  // chart.
  fireEvent(screen.getByTestId('app'), 'startShouldSetResponderCapture')
  await hears(-1)
  expect(screen.queryByText('buy right')).toBeNull()
})
