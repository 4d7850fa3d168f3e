import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { scenes } from '@/device'
import { Button } from './Button'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Pay' }))
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

it('runs a burst of presses once, 50 ms after the last one', async () => {
  const onPress = jest.fn()
  render(<Button title="Pay" onPress={onPress} />)
  press()
  press()
  await wait(20)
  press()
  await wait(49)
  expect(onPress).not.toHaveBeenCalled()
  await wait(1)
  expect(onPress).toHaveBeenCalledTimes(1)
})

it('ignores presses until its handler has settled', async () => {
  let settle = () => {}
  const onPress = jest.fn(() => new Promise<void>((resolve) => (settle = resolve)))
  render(<Button title="Pay" onPress={onPress} />)
  press()
  await wait(50)
  press()
  await wait(5000)
  expect(onPress).toHaveBeenCalledTimes(1)
  settle()
  await wait(0)
  press()
  await wait(50)
  expect(onPress).toHaveBeenCalledTimes(2)
})

it('has no other look while it waits than its spinner', async () => {
  render(<Button title="Pay" onPress={() => new Promise(() => {})} />)
  const getLook = () => StyleSheet.flatten(screen.getByRole('button').props.style)
  const look = getLook()
  press()
  for (const _ of ['before the spinner', 'with it']) {
    await wait(300)
    expect(getLook()).toEqual(look)
  }
  expect(screen.queryByText('Pay')).toBeNull()
})

it.each([
  ['not what the last press has only now brought', () => scenes.change, 1],
  ['once more on a sheet that has only now come to a stand', scenes.expect, 2],
])('presses %s', async (_, prepare, runs) => {
  const onPress = jest.fn()
  const show = prepare()
  render(<Button title="Pay" onPress={onPress} />)
  press()
  await wait(200)
  press()
  show()
  await wait(50)
  expect(onPress).toHaveBeenCalledTimes(runs)
})

it('calls the handler that it was given last', async () => {
  const [first, second] = [jest.fn(), jest.fn()]
  const { rerender } = render(<Button title="Pay" onPress={first} />)
  press()
  rerender(<Button title="Pay" onPress={second} />)
  await wait(50)
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledTimes(1)
})

it('answers no press on a screen that has lost the focus', async () => {
  const onPress = jest.fn()
  let hasFocus = false
  const navigation = { isFocused: () => hasFocus } as ComponentProps<typeof NavigationContext>['value']
  render(
    <NavigationContext value={navigation}>
      <Button title="Pay" onPress={onPress} />
    </NavigationContext>,
  )
  press()
  await wait(50)
  expect(onPress).not.toHaveBeenCalled()
  hasFocus = true
  press()
  await wait(50)
  expect(onPress).toHaveBeenCalledTimes(1)
})

it('does nothing while it is disabled, and is no button without a handler', async () => {
  const onPress = jest.fn()
  const { rerender } = render(<Button title="Pay" onPress={onPress} disabled />)
  press()
  await wait(50)
  expect(onPress).not.toHaveBeenCalled()
  rerender(<Button title="Pay" />)
  expect(screen.queryByRole('button')).toBeNull()
  expect(screen.getByText('Pay')).toBeOnTheScreen()
})

it.each([
  ['disabled', { disabled: true }, 1],
  ['enabled', {}, 0],
  ['busy', { disabled: true, loading: true }, 0],
])(
  'a touch on it while it is %s ends the typing or not, so that a field can say what is wrong',
  (_, state, times) => {
    const dismiss = jest.spyOn(Keyboard, 'dismiss')
    render(<Button title="Pay" onPress={() => {}} {...state} />)
    screen.getByRole('button').props.onTouchStart?.()
    expect(dismiss).toHaveBeenCalledTimes(times)
    dismiss.mockRestore()
  },
)
