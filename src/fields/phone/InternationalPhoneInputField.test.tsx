/*
 * Drives the whole phone field through a small form that feeds each reported text back as the
 * value, as a real owner would. Each test opens the form, changes the number or the country, and
 * compares three things: what the form holds, what was reported, and what the two fields show. The
 * form's text and the shown text differ on purpose, since the dial code stands in a field of its
 * own. The last cases test the country search alone, without drawing anything.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { searchCountries } from './countrySearch'
import { InternationalPhoneInputField } from './InternationalPhoneInputField'

// The sheet's list draws its further rows later on.
jest.useFakeTimers()

/**
 * The texts given to onChangeText since the form was last opened, in order.
 */
let reports: string[]
let held: string | undefined

const Form = ({ start }: { start?: string }) => {
  const [phone, setPhone] = useState(start)
  // Copied out at each drawing, so a test reads the state that the form really kept, not just the
  // last report.
  held = phone
  const handleChange = (text: string) => {
    reports.push(text)
    setPhone(text)
  }
  return <InternationalPhoneInputField value={phone} onChangeText={handleChange} />
}

const open = async (start?: string) => {
  // Emptied before the drawing, because a missing number is reported as soon as the field is
  // mounted.
  reports = []
  render(<Form start={start} />)
  // Lets the sheet list its countries.
  await act(async () => {})
}
const getNumber = () => screen.getByLabelText('Phone number')
const getShown = () => [
  screen.getByLabelText(/^Country code/).props.accessibilityLabel.split(', ')[1],
  getNumber().props.value,
]
const type = (keys: string) => {
  // Reads the shown text again for each key, because the key before it may have added brackets or
  // spaces, or been refused.
  for (const key of keys) fireEvent.changeText(getNumber(), getNumber().props.value + key)
}

it.each([
  ['+447700900456', '+44', '7700 900456'],
  ['+447911123456', '+44', '7911 123456'],
  ['+12025550123', '+1', '(202)555-0123'],
  ['+12685550123', '+1268', '555-0123'],
  ['+61400000000', '+61', '4-0000-0000'],
  ['+390612345678', '+39', '(061)2345-678'],
  // Longer than the known grouping.
  ['+43664123456789', '+43', '664123456789'],
  // Values that aren't international numbers.
  ['07700900456', '+44', '07700900456'],
  ['7700900456', '+44', '7700 900456'],
  ['+2471234', '+44', '+2471234'],
])('opened with %s it shows %s %s and changes nothing', async (value, dialCode, number) => {
  await open(value)
  // Entering and leaving the field must not count as a change, even where the value can't be
  // grouped or read.
  fireEvent(getNumber(), 'focus')
  fireEvent(getNumber(), 'blur')
  expect(getShown()).toEqual([dialCode, number])
  expect([held, reports]).toEqual([value, []])
})

it('reports an empty text for a missing number, then what is typed, without the first 0', async () => {
  await open()
  // This report comes from the effect at the start, before any key.
  expect(reports).toEqual([''])
  type('07700900456')
  expect([held, getShown()]).toEqual(['+447700900456', ['+44', '7700 900456']])
  // The mask for the United Kingdom has ten places and an eleventh digit is too long for its
  // numbers, so the old text stays.
  type('7')
  expect(held).toBe('+447700900456')
  fireEvent.changeText(getNumber(), '')
  expect(held).toBe('')
})

it('takes a number that comes with its dial code, typed or pasted', async () => {
  await open()
  for (const keys of ['+447700900456', '00447700900456']) {
    // Typing adds to what is shown, so the number of the round before has to go first.
    fireEvent.changeText(getNumber(), '')
    // "+", then "+4" stay visible as typed. At "+44" the dial code is whole and leaves the field,
    // and the digits after it are read as national ones.
    type(keys)
    expect([held, getShown()]).toEqual(['+447700900456', ['+44', '7700 900456']])
  }
  for (const pasted of ['+44 7700 900456', '+44 (0)7700 900456', '0044 7700 900456']) {
    fireEvent.changeText(getNumber(), '')
    fireEvent.changeText(getNumber(), pasted)
    expect(held).toBe('+447700900456')
  }
})

it('leaves the number of another country whole, and gives it no second dial code', async () => {
  await open()
  // The digits begin with 33, not 44, so the text keeps its "+", and toInternational puts no dial
  // code before a text with "+".
  fireEvent.changeText(getNumber(), '+33 6 12 34 56 78')
  expect([held, getShown()]).toEqual(['+33612345678', ['+44', '+33612345678']])
})

// The field itself keeps the first 0 outside dial code 44. It is parsePhone in toInternational
// that drops it, by the rules of each country: 0 in Ireland, 06 in Hungary, nothing in Italy.
it.each([
  ['+353861234567', '0851234567', '+353851234567'],
  ['+36201234567', '06 30 123 4567', '+36301234567'],
  // In Italy the 0 belongs to the number.
  ['+390612345678', '0298765432', '+390298765432'],
  [undefined, '+353 (0)85 123 4567', '+353851234567'],
])('opened with %s and typed anew as %s, it gives %s', async (start, keys, phone) => {
  await open(start)
  fireEvent.changeText(getNumber(), '')
  type(keys)
  expect(held).toBe(phone)
})

it('cuts none of the digits that it was opened with while one is deleted', async () => {
  await open('+43664123456789')
  // There is one digit fewer than before, so this can't be the single key too many that typePhone
  // refuses.
  fireEvent.changeText(getNumber(), '66412345678')
  expect(held).toBe('+4366412345678')
})

it('keeps the digits when another country is chosen', async () => {
  const choose = async (name: string) => {
    fireEvent.changeText(screen.getByTestId('search-field'), name)
    fireEvent.press(await screen.findByText(name))
  }
  await open('+447700900456')
  // The new country makes the field read its shown text again: the same ten digits are grouped
  // anew and reported behind +1.
  await choose('United States')
  expect([held, getShown()]).toEqual(['+17700900456', ['+1', '(770)090-0456']])
  await choose('Jersey')
  // Jersey shares dial code 44, and the first 0 is dropped by dial code, not by country.
  fireEvent.changeText(getNumber(), '07797 000000')
  expect(held).toBe('+447797000000')
})

// Digits are matched with the start of the dial code and sorted by number, so 1 comes before 1268.
// "+44" counts as a number too, but no dial code in the list begins with "+".
it.each([
  ['44', ['gg', 'im', 'je', 'gb']],
  ['brit', ['io', 'vg', 'gb']],
  ['England', ['gb']],
  ['1', ['us', 'ca', 'do']],
  ['+44', []],
])('a search for %s begins with %j', (query, found) => {
  const countries = searchCountries(query).map(({ iso2 }) => iso2)
  // Takes at least one row even when none is expected, or an empty expectation would pass whatever
  // was found.
  expect(countries.slice(0, Math.max(1, found.length))).toEqual(found)
})
