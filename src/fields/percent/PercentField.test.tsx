/*
 * Checks the percent field through an owner that keeps its value: typing, stepping, focus and
 * changes from elsewhere. Typed text replaces the whole content of the field, while steps go
 * through the buttons' labels. The owner also hands out its setter, so that a test can change the
 * value without touching the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { PercentField } from './PercentField'

let held: number
let setFromOutside: (value: number) => void

const Weight = ({ start }: { start: number }) => {
  const [value, setValue] = useState(start)
  held = value
  setFromOutside = setValue
  return <PercentField value={value} onChange={setValue} />
}

const getField = () => screen.getByLabelText('Percent')

it.each([
  ['150', '100', 100],
  ['7a', '7', 7],
  ['05', '5', 5],
  ['-3.5', '3', 3],
  ['', '', 0],
])('typed %j shows %j and gives %d', (typed, shown, value) => {
  render(<Weight start={20} />)
  fireEvent(getField(), 'focus')
  fireEvent.changeText(getField(), typed)
  expect([getField().props.value, held]).toEqual([shown, value])
})

// Focusing at 0 empties the field first. The point then closes it at "3", so the 5 arrives as "35"
// and is dropped.
it('makes 3 of 3.5 typed key by key', () => {
  render(<Weight start={0} />)
  fireEvent(getField(), 'focus')
  for (const key of '3.5') fireEvent.changeText(getField(), getField().props.value + key)
  expect(held).toBe(3)
})

it('steps up and down within its bounds', () => {
  render(<Weight start={99} />)
  const press = (name: string) => fireEvent.press(screen.getByLabelText(name))
  press('Increase')
  press('Increase')
  expect(held).toBe(100)
  press('Decrease')
  expect([getField().props.value, held]).toEqual(['99', 99])
})

// Down is ceil(33.3) - 1 = 33 and up is floor(33.3) + 1 = 34, so neither skips a whole number.
it.each([
  ['Increase', 34],
  ['Decrease', 33],
])('%s leads from 33.3 to the next whole number', (name, next) => {
  render(<Weight start={33.3} />)
  fireEvent.press(screen.getByLabelText(name))
  expect(held).toBe(next)
})

it.each([
  ['a tap on "Increase"', 21, 'onResponderRelease'],
  ['a scroll that begins there', 20, 'onResponderTerminate'],
])('%s makes %d of 20', (_, next, end) => {
  jest.useFakeTimers()
  render(<Weight start={20} />)
  const { props } = screen.getByLabelText('Increase')
  const touch = {
    nativeEvent: { pageX: 0, pageY: 0 },
    currentTarget: { measure: () => {} },
    persist: () => {},
  }
  // The finger rests for 400 ms before the touch ends either way. A button that stepped while held
  // would already have left 20 when the scroll takes over.
  act(() => props.onResponderGrant(touch))
  act(() => jest.advanceTimersByTime(400))
  act(() => props[end](touch))
  expect(held).toBe(next)
  jest.useRealTimers()
})

it('is empty while focused at 0, and follows a value that changes elsewhere', () => {
  render(<Weight start={0} />)
  fireEvent(getField(), 'focus')
  expect(getField().props.value).toBe('')
  fireEvent(getField(), 'blur')
  expect(getField().props.value).toBe('0')
  // The text kept from the blur is still "0"; it no longer matches 35, so the new value is written
  // in its place.
  act(() => setFromOutside(35))
  expect(getField().props.value).toBe('35')
})
