/*
 * Types a date key by key into the rendered field and compares the text shown with the days
 * reported.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DateInput } from './DateInput'

it('lays typed digits out as a day and reports it once it is one', () => {
  const report = jest.fn()
  render(<DateInput testID="day" value="1999-12-31" onChangeText={report} />)
  const getText = () => screen.getByTestId('day').props.value
  expect(getText()).toBe('31/12/1999')
  fireEvent.changeText(screen.getByTestId('day'), '')
  // Appends to the text as it is now laid out, slashes included, as a keyboard would.
  for (const key of '01022020') fireEvent.changeText(screen.getByTestId('day'), getText() + key)
  expect(getText()).toBe('01/02/2020')
  const reports = report.mock.calls.flat()
  // Reports made while the day was incomplete are left out; exactly one full day must remain.
  expect(reports.filter((text) => /^\d{4}-\d{2}-\d{2}$/.test(text))).toEqual(['2020-02-01'])
})
