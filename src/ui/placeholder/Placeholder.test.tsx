/*
 * Checks when fetched content replaces the grey shapes, on a faked clock.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Placeholder } from './Placeholder'

jest.useFakeTimers()

const draw = (fetching: boolean) => (
  <Placeholder fetching={fetching} fetchingContent={() => <Text>Grey</Text>}>
    <Text>Content</Text>
  </Placeholder>
)
/**
 * Hidden content stays mounted; the query passes over it because it is `aria-hidden`.
 */
const isShown = () => screen.queryByText('Content') !== null
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

it('shows content that is ready at once, and what arrives later only when it stays', () => {
  const { rerender } = render(draw(false))
  expect(isShown()).toBe(true)
  rerender(draw(true))
  expect(isShown()).toBe(false)
  rerender(draw(false))
  // Short of the 200 ms that content must last: fetching again cancels the timer, so the long wait
  // shows nothing.
  wait(150)
  rerender(draw(true))
  wait(1000)
  expect(isShown()).toBe(false)
  rerender(draw(false))
  wait(200)
  expect(isShown()).toBe(true)
})
