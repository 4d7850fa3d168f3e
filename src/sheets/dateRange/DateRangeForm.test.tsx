import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Platform } from 'react-native'
import type { DatePickerProps } from '@/device'
import { DateRangeForm } from './DateRangeForm'

const Calendar = 'Calendar' as unknown as ComponentType<DatePickerProps>
// A string as a component becomes a host element of that name, which findCalendar looks up by the
// same string.
jest.mock('../../ui/DatePicker', () => ({ DatePicker: 'Calendar' }))

const findCalendar = () => screen.UNSAFE_queryByType(Calendar)
/**
 * Noon without a zone is local time, so the day stays the same wherever the test runs.
 */
const choose = (day: string) => act(() => findCalendar()?.props.onSelect(new Date(`${day}T12:00`)))

test.each([
  ['android', 'closes with the first day'],
  ['ios', 'stays while its month and year are turned, until the field is pressed again'],
] as const)('the calendar of %s %s', (system, _) => {
  jest.replaceProperty(Platform, 'OS', system)
  const onSelect = jest.fn()
  const day = new Date('2026-03-05T12:00')
  render(<DateRangeForm values={{ from: day, to: day }} onSelect={onSelect} />)
  fireEvent.press(screen.getByLabelText('From 05/03/2026'))
  choose('2025-03-05')
  expect(findCalendar() !== null).toBe(system === 'ios')
  if (system === 'ios') {
    choose('2025-02-05')
    // The new label shows that the second choice reached the range too.
    fireEvent.press(screen.getByLabelText('From 05/02/2025'))
    expect(findCalendar()).toBeNull()
  }
  fireEvent.press(screen.getByText('Apply'))
  // Also puts back the Platform.OS that was replaced above.
  jest.restoreAllMocks()
})
