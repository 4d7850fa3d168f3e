/*
 * Presses the fields that offer a choice and checks what they report, what they show afterwards
 * and when they must stay silent. The owner's part is played by mocks and by rendering again with
 * new props, so a field that keeps no state of its own goes on showing the old value after a
 * press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { CheckboxField } from './CheckboxField'
import { InputField } from './inputField/InputField'
import { RadioField } from './RadioField'
import { SelectField } from './SelectField'
import { VariantField } from './VariantField'

it('ticks a box by a press, and as the form does', () => {
  const report = jest.fn()
  const draw = (value: boolean, disabled = false) => (
    <CheckboxField label="I agree" value={value} disabled={disabled} onValueChange={report} />
  )
  const { rerender } = render(draw(false))
  const press = () => fireEvent.press(screen.getByLabelText('I agree'))
  press()
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy()
  press()
  // Two presses have brought the tick back to false while `value` stayed false throughout. The
  // change to true therefore comes from the form alone, and isn't reported.
  rerender(draw(true))
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy()
  rerender(draw(true, true))
  press()
  // The third press falls on a disabled box and adds no call.
  expect(report.mock.calls).toEqual([[true], [false]])
})

it('reports the value of the chosen option, which the form hands back', () => {
  const report = jest.fn()
  render(
    <>
      <RadioField label="Monthly" initialValue={12} value={4} onChangeText={report} />
      <RadioField label="Quarterly" initialValue={4} value={4} onChangeText={report} />
    </>,
  )
  fireEvent.press(screen.getByLabelText('Monthly'))
  expect(report).toHaveBeenCalledWith(12)
  // `value` is still 4, so "Quarterly" stays checked although "Monthly" was pressed.
  expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toBe('Quarterly')
})

it('opens a choice from anywhere on its field, also from the arrow', () => {
  const open = jest.fn()
  render(<SelectField label="Nationality" value="British" onPress={open} />)
  fireEvent.press(screen.getByRole('button', { name: 'Nationality, British' }))
  expect(open).toHaveBeenCalledTimes(1)
  // The button speaks for the whole field, so the input inside is hidden from screen readers and
  // is found only when hidden elements are included.
  expect(screen.getByLabelText('Nationality', { includeHiddenElements: true }).props.editable).toBe(false)
})

it.each([
  ['takes a choice from its sheet', true, 1],
  ['takes none from a sheet that has opened as the field was locked', false, 0],
])('%s', (_, editable, choices) => {
  const choose = jest.fn()
  const variants = [{ id: 'WEEKLY', name: 'Weekly' }]
  const draw = (isOpen: boolean) => (
    <VariantField label="Frequency" variants={variants} editable={isOpen} onSelect={choose} />
  )
  // The field starts unlocked in both cases, since a locked one couldn't be pressed to open its
  // sheet. Locking comes between the opening and the choice.
  const { rerender } = render(draw(true))
  fireEvent.press(screen.getByRole('button', { name: 'Frequency' }))
  rerender(draw(editable))
  fireEvent.press(screen.getByText('Weekly'))
  expect(choose).toHaveBeenCalledTimes(choices)
})

it('offers to clear a text only while it is edited', () => {
  const report = jest.fn()
  render(
    <InputField label="Name" value="Ada" onChangeText={report} hintText="Hint" isError errorText="Wrong" />,
  )
  // The id ends in a dash because the field has no `testID`. The cross is there before the focus
  // too, but hidden and disabled, so the first press reports nothing.
  const clear = () => fireEvent.press(screen.getByTestId('clear-text-', { includeHiddenElements: true }))
  clear()
  expect(report).not.toHaveBeenCalled()
  fireEvent(screen.getByLabelText('Name'), 'focus')
  clear()
  expect(report).toHaveBeenCalledWith('')
  // With `isError` the error takes the hint's place on the one line under the field.
  expect([screen.queryByText('Hint'), screen.getByText('Wrong')]).toEqual([null, expect.anything()])
})
