/*
 * Drives the money field through an owner that stores each amount, and compares what the field
 * shows with what the owner holds. Text goes in as the phone would send it: the whole new content
 * of the field after a key, a deletion or a paste. The order of the changes matters, since the
 * field remembers a typed point or comma from one change to the next until it is left. The last
 * test uses an owner that stores nothing, to show that the field then falls back to the given
 * value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { MoneyInputField } from './MoneyInputField'

/**
 * Set anew whenever `Form` renders, so it is the amount that came back through the state, without
 * grouping commas.
 */
let held: string | undefined

const Form = ({ isFloat, start }: { isFloat: boolean; start?: string }) => {
  const [amount, setAmount] = useState(start)
  held = amount
  return <MoneyInputField label="Amount" value={amount} onChangeText={setAmount} isFloat={isFloat} />
}

const getShown = (): string => screen.getByLabelText('Amount').props.value

/** Types at the end, key by key; "<" deletes the last character and "|" leaves the field. */
const type = (keys: string) => {
  // The field is looked up again for each key, because the next text is built on what the last one
  // left showing, commas included.
  for (const key of keys) {
    const field = screen.getByLabelText('Amount')
    if (key === '|') fireEvent(field, 'blur')
    else fireEvent.changeText(field, key === '<' ? getShown().slice(0, -1) : getShown() + key)
  }
}

// In whole pounds, the point of 12.50 closes the field at "12" and the later digits are dropped;
// leaving the field forgets that, so "12.|5" gives 125. A comma is held open until three digits
// have followed: "1,23" still shows 1, and the 4 makes it 1,234. With pence, "12.00" shows as "12"
// but stays closed, so the 5 of "12.005" is lost, while a new point opens it again.
it.each([
  // Whole pounds.
  ['12.50', false, '12', '12'],
  ['12,50', false, '12', '12'],
  ['1234', false, '1,234', '1234'],
  ['1,234', false, '1,234', '1234'],
  ['1,2|34', false, '134', '134'],
  ['1234<5', false, '1,235', '1235'],
  ['12.50<5', false, '15', '15'],
  ['12.|5', false, '125', '125'],
  ['1234<<<<7', false, '7', '7'],
  ['007', false, '7', '7'],
  // With pence.
  ['1,234.56', true, '1,234.56', '1234.56'],
  ['1,000,000.5', true, '1,000,000.5', '1000000.5'],
  ['12,34', true, '12.34', '12.34'],
  ['0,505', true, '0.50', '0.50'],
  ['1234.567', true, '1,234.56', '1234.56'],
  ['12.005', true, '12', '12'],
  ['12.00.5', true, '12.5', '12.5'],
  ['12.0', true, '12.0', '12.0'],
  ['3,', true, '3.', '3.'],
  ['.5', true, '0.5', '0.5'],
  ['1.2.3', true, '1.23', '1.23'],
  ['£1 a2', true, '12', '12'],
  ['5<', true, '', ''],
])('typed key by key, %s (pence: %s) shows %s and gives %s', (keys, isFloat, shown, amount) => {
  render(<Form isFloat={isFloat} />)
  type(keys)
  expect([getShown(), held]).toEqual([shown, amount])
})

// One digit put in front of "12" keeps the typed point in mind, so the 5 after 312 is still
// dropped. A paste that isn't one character longer forgets it, and 50,000 takes another 0.
it('takes an amount in the middle and a pasted one', () => {
  render(<Form isFloat={false} />)
  type('12.')
  fireEvent.changeText(screen.getByLabelText('Amount'), '312')
  type('5')
  expect(held).toBe('312')
  fireEvent.changeText(screen.getByLabelText('Amount'), '50,000')
  type('0')
  expect(held).toBe('500000')
})

it.each([
  ['', '12,50', '12.50', '12'],
  ['', '£1.234,56 ', '1234.56', '1234'],
  ['', '1,234.56', '1234.56', '1234'],
  ['', '1,234', '1234', '1234'],
  // Pasted over an amount that begins with the same digits.
  ['12345', '12,50', '12.50', '12'],
  ['1250', '12,50', '12.50', '12'],
  ['12.50', '12,50', '12.50', '12'],
])('over %j it takes a pasted %j for %s, without pence for %s', (start, pasted, withPence, pounds) => {
  for (const isFloat of [true, false]) {
    const { unmount } = render(<Form isFloat={isFloat} start={start} />)
    // The second paste lands on the field's own result, where "12,50" has to be read as a decimal
    // again.
    for (let times = 0; times < 2; times += 1) {
      fireEvent.changeText(screen.getByLabelText('Amount'), pasted)
      expect(held).toBe(isFloat ? withPence : pounds)
    }
    unmount()
  }
})

it('takes no comma of the grouping for a point, also when keys come before the field is drawn again', () => {
  render(<Form isFloat start="1234567" />)
  // Each text is cut from the phone's own older text, not from the regrouped one: after "1,234,56"
  // the field would show "123,456". Compared with that alone, the comma in "1,234,5" would look
  // newly put in.
  for (const text of ['1,234,56', '1,234,5', '1,234,', '1,234', '1,23', '1,2', '1,29'])
    fireEvent.changeText(screen.getByLabelText('Amount'), text)
  expect(held).toBe('129')
  // Two digits selected and replaced by one.
  fireEvent.changeText(screen.getByLabelText('Amount'), '1234')
  // The comma is new beside the typed "1234" but not beside the shown "1,234". It counts as a
  // decimal comma only if it is new beside both.
  fireEvent.changeText(screen.getByLabelText('Amount'), '1,25')
  expect(held).toBe('125')
})

it('is not marked as being typed in once it takes input again', () => {
  const { rerender } = render(<MoneyInputField label="Amount" value="5" />)
  fireEvent(screen.getByLabelText('Amount'), 'focus')
  expect(screen.getByLabelText('Clear')).toBeEnabled()
  // No blur is fired in between, so the focus has to be forgotten while the field takes no input.
  for (const editable of [false, true])
    rerender(<MoneyInputField label="Amount" value="5" editable={editable} />)
  expect(screen.getByLabelText('Clear', { includeHiddenElements: true })).toBeDisabled()
})

it('does not take the comma that a deletion leaves for a point', () => {
  render(<Form isFloat={false} start="1234" />)
  // Shorter than the "1,234" before it, so its last comma isn't turned into a point and the 5
  // joins the 1.
  fireEvent.changeText(screen.getByLabelText('Amount'), '1,')
  type('5')
  expect(held).toBe('15')
})

it.each([
  // What shows, what the form holds, and what shows once the field is left.
  ['1000', '000', '0', '0'],
  ['10500', '0,500', '500', '500'],
  ['1000.50', '000.50', '0.50', '0.50'],
  ['1.5', '0.5', '0.5', '0.5'],
])('%s without its first digit shows %s and gives %s, then %s', (start, shown, amount, left) => {
  render(<Form isFloat start={start} />)
  fireEvent.changeText(screen.getByLabelText('Amount'), getShown().slice(1))
  expect([getShown(), held]).toEqual([shown, amount])
  // Leaving the field formats the held amount anew, which drops the zeros kept for the missing
  // first digit.
  type('|')
  expect([getShown(), held]).toEqual([left, amount])
})

it('shows what its owner holds, also when that refuses or replaces the typed amount', () => {
  const { rerender } = render(<MoneyInputField label="Amount" value="100.0000" isFloat />)
  expect(getShown()).toBe('100')
  // Without `onChangeText` the value stays 100, so the typed 1005 differs from it and is replaced
  // at once.
  type('5')
  expect(getShown()).toBe('100')
  rerender(<MoneyInputField label="Amount" value="20000.5" isFloat />)
  expect(getShown()).toBe('20,000.5')
  rerender(<MoneyInputField label="Amount" value="" isFloat />)
  expect(getShown()).toBe('')
})
