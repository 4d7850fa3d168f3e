/*
 * Checks what the slider reports for a drag, a key and a screen reader's action, and how it looks
 * without a choice. `tell` calls a handler of the native slider directly, while `step` sends an
 * action to the view around it. The value stays 4 throughout, as no test draws the slider again.
 */
import NativeSlider from '@react-native-community/slider'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Slider } from './Slider'

const onValueChange = jest.fn()
const onSlidingComplete = jest.fn()
beforeEach(() => jest.clearAllMocks())

const draw = (range: { maximumValue: number; lowerLimit?: number; upperLimit?: number }) =>
  render(
    <Slider
      label="Risk"
      valueText="Growth 5"
      value={4}
      minimumValue={0}
      {...{ onValueChange, onSlidingComplete }}
      {...range}
    />,
  )
const tell = (handler: string, value: number) =>
  act(() => screen.UNSAFE_getByType(NativeSlider as never).props[handler](value))
const step = (actionName: string) =>
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } })

test('a slide settles only when the thumb is let go; a key settles at once', () => {
  draw({ maximumValue: 9 })
  tell('onSlidingStart', 4)
  tell('onValueChange', 5)
  tell('onValueChange', 4)
  expect(onSlidingComplete).not.toHaveBeenCalled()
  // 4 is the value it already has, so only `onSlidingComplete` is called. The 3 after it comes
  // while nothing is held, and so calls both.
  tell('onSlidingComplete', 4)
  tell('onValueChange', 3)
  expect(onValueChange.mock.calls.flat()).toEqual([5, 4, 3])
  expect(onSlidingComplete.mock.calls.flat()).toEqual([4, 3])
})

test('a screen reader hears the text, and nothing passes a limit', () => {
  draw({ maximumValue: 9, lowerLimit: 2, upperLimit: 4 })
  expect(screen.getByRole('adjustable', { name: 'Risk' })).toHaveAccessibilityValue({ text: 'Growth 5' })
  expect(screen.getAllByTestId('slider-tick')).toHaveLength(10)
  // 4 + 1 is cut to the upper limit 4, which is no change and isn't reported. Then 4 - 1 gives 3,
  // and 0 is raised to the lower limit 2.
  step('increment')
  step('decrement')
  tell('onValueChange', 0)
  expect(onValueChange.mock.calls.flat()).toEqual([3, 2])
})

// A maximum below the minimum counts as no choice, just like an equal one.
test.each([-1, 0])('with nothing to choose (up to %d) it is a plain bar, and shut', (maximumValue) => {
  draw({ maximumValue, lowerLimit: 0, upperLimit: maximumValue })
  expect(screen.queryByTestId('slider-tick')).toBeNull()
  expect(screen.getByRole('adjustable')).toBeDisabled()
  step('decrement')
  expect(onValueChange).not.toHaveBeenCalled()
})
