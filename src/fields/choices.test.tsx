import { fireEvent, render, screen } from '@testing-library/react-native'
import { CheckboxField } from './CheckboxField'
import { InputField } from './inputField/InputField'
import { RadioField } from './RadioField'
import { SelectField } from './SelectField'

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
  rerender(draw(true))
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy()
  rerender(draw(true, true))
  press()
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
  expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toBe('Quarterly')
})

it('opens a choice from anywhere on its field, also from the arrow', () => {
  const open = jest.fn()
  render(<SelectField label="Nationality" value="British" onPress={open} />)
  fireEvent.press(screen.getByRole('button', { name: 'Nationality, British' }))
  expect(open).toHaveBeenCalledTimes(1)
  expect(screen.getByLabelText('Nationality').props.editable).toBe(false)
})

it('offers to clear a text only while it is edited', () => {
  const report = jest.fn()
  render(
    <InputField label="Name" value="Ada" onChangeText={report} hintText="Hint" isError errorText="Wrong" />,
  )
  const clear = () => fireEvent.press(screen.getByTestId('clear-text-', { includeHiddenElements: true }))
  clear()
  expect(report).not.toHaveBeenCalled()
  fireEvent(screen.getByLabelText('Name'), 'focus')
  clear()
  expect(report).toHaveBeenCalledWith('')
  expect([screen.queryByText('Hint'), screen.getByText('Wrong')]).toEqual([null, expect.anything()])
})
