/*
 * Types, deletes and pastes in the masked inputs as the clients of three systems would, and checks
 * the text together with the caret. openAt renders Form with a start value and ties a simulated
 * native field to the rendered props. A test then presses keys on that field, delivers them to the
 * app and reads back what the field shows. Commands that the input sends to its native view return
 * to the same field through the spy on UIManager. The system, the field and the held value are
 * module variables, so openAt has to run before anything else in a test.
 */
import { act, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { useState } from 'react'
import { UIManager } from 'react-native'
import { formatByPattern } from '@/services'
import type { FieldCommand, System } from '@/testing'
import { createNativeField } from '@/testing'
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'
import { MoneyInputField } from './money/MoneyInputField'
import { PhoneInputField } from './phone/PhoneInputField'

/**
 * The prefix "mock" is needed: Jest lifts jest.mock above the imports and lets its factory use
 * outer variables only with such names.
 */
let mockSystem: System
let mockField: ReturnType<typeof createNativeField> | undefined
/**
 * One component per system, kept between renders: a new component type would make React mount the
 * input afresh and lose its state.
 */
const mockInputs: Partial<Record<System, ComponentType>> = {}

/** The text input of a system, with React Native's own one for that phone. */
const mockLoad = (system: System) => {
  if (system === 'web') return jest.requireActual('@/device/TextInput.web.tsx').TextInput
  // The isolated modules must share this React with the renderer, as hooks fail in a second copy
  // of it.
  const react = jest.requireActual('react')
  jest.isolateModules(() => {
    jest.doMock('react', () => react)
    jest.dontMock('react-native/Libraries/Components/TextInput/TextInput')
    const { Platform } = jest.requireActual('react-native')
    // Set before TextInput is required, so that code which looks at the platform while it loads
    // finds the right one.
    Platform.OS = system
    const { TextInput } = jest.requireActual('react-native')
    jest.doMock('react-native', () => ({ Platform, TextInput }))
    // The callback of isolateModules can't return a value, so the component leaves through the
    // cache.
    mockInputs[system] = jest.requireActual('@/device/TextInput.tsx').TextInput
    jest.dontMock('react-native')
  })
  return mockInputs[system]
}

// The system is looked up at each render, not at the import, so one mock serves all three.
jest.mock('@/device/TextInput', () => ({
  TextInput: (props: object) => {
    mockInputs[mockSystem] ??= mockLoad(mockSystem)
    return jest.requireActual('react').createElement(mockInputs[mockSystem], props)
  },
}))

// A command without values counts as an empty list, and one sent before the field exists is
// dropped.
jest
  .spyOn(UIManager, 'dispatchViewManagerCommand')
  .mockImplementation((_view, _name, values = []) => mockField?.obey(...(values as FieldCommand)))

/**
 * The handler stands behind the spread props, so it replaces theirs and passes them the masked
 * text: "129-34" becomes 12934 and then "12-93-4".
 */
const createMask = (pattern: string) => (props: InputFieldProps) => (
  <InputField
    keyboardType="numeric"
    {...props}
    onChangeText={(text) => props.onChangeText?.(formatByPattern(text.replace(/\D/g, ''), pattern))}
  />
)

const fields = {
  'sort code': createMask('99-99-99'),
  day: createMask('dd/MM/yyyy'),
  pounds: MoneyInputField,
  pence: (props: InputFieldProps) => <MoneyInputField isFloat {...props} />,
  phone: PhoneInputField,
}

/**
 * The value of the latest render, for comparing what the app holds with what the field shows.
 */
let held: string

const Form = ({ name, start }: { name: keyof typeof fields; start: string }) => {
  const [value, setValue] = useState(start)
  held = value
  const Field = fields[name]
  return <Field accessibilityLabel="field" value={value} onChangeText={setValue} />
}

const systems = ['android', 'ios', 'web'] as const

// "|" is the caret and "[]" a selection, "<" Backspace and ">" the key "Delete".
const cases = [
  // Corrected in its middle.
  ['sort code', '12|-34-56', '<<98', '98|-34-56'],
  ['sort code', '12-34|-56', '<<98', '12-98|-56'],
  ['sort code', '12-[34]-56', '98', '12-98|-56'],
  ['sort code', '1|2-34-5', '9', '19|-23-45'],
  ['sort code', '1|2-34-56', '9', '19|-23-45'],
  ['pounds', '1|00', '25', '12,5|00'],
  ['pounds', '1,2|34,567', '<9', '1,9|34,567'],
  ['pence', '1,234|.50', '5', '12,345|.50'],
  ['pence', '1,2|34', '.5', '12.5|3'],
  ['day', '01/02|/2020', '<<11', '01/11|/2020'],
  ['phone', '77|00 900456', '<<78', '78|00 900456'],
  // Backspace right behind a character of the app's own.
  ['sort code', '12-|34-56', '<<', '1|3-45-6'],
  ['pounds', '1,|234', '<<', '|234'],
  ['day', '01/|02/2020', '<<', '0|0/22/020'],
  ['phone', '7700 |900456', '<<', '770|9 00456'],
  // The first digit deleted.
  ['pounds', '1|,000', '<', '|000'],
  ['pounds', '1|,000', '<2', '2|,000'],
  ['pounds', '[1],000', '2', '2|,000'],
  ['pounds', '1|0,500', '<2', '2|0,500'],
  ['pence', '1|,000.50', '<2', '2|,000.50'],
  ['pence', '1|.50', '<2', '2|.50'],
  // At the end.
  ['sort code', '|', '123456', '12-34-56|'],
  ['sort code', '12-34|', '<<<', '1|'],
  ['pounds', '1,000|', '0<<5', '1,005|'],
  ['pence', '|', '1234.567', '1,234.56|'],
  ['phone', '|', '07700900456', '7700 900456|'],
] as const

/** Opens a field with the caret or the selection in its place. */
const openAt = (system: System, name: keyof typeof fields, place: string) => {
  // Must come before the render, which picks the input by it.
  mockSystem = system
  // Otherwise commands sent during the render would reach the field of the test before.
  mockField = undefined
  // Takes out the marks, commas and blanks, but leaves dashes, slashes and points: "1,234|.50"
  // starts as "1234.50", so the field has to do the grouping itself.
  render(<Form name={name} start={place.replace(/[|[\], ]/g, '')} />)
  const field = createNativeField(system, () => screen.getByLabelText('field').props, act)
  mockField = field
  // "12-[34]-56" splits into "12-", "34" and "-56". With a mere caret the second part is the text
  // behind it, hence the check for "[" below.
  const [before = '', selected = ''] = place.split(/[|[\]]/)
  field.tap(before, place.includes('[') ? selected : '')
  return field
}

describe.each(systems)('%s', (system) => {
  test.each(cases)('%s %s, typed %s: %s', async (name, place, keys, end) => {
    const field = openAt(system, name, place)
    // The app answers each key before the next one. With "9" typed at "1|2-34-56" the digits are
    // 1923456; six fit the pattern, which gives "19-23-45", and the caret stays behind the two
    // digits that preceded it.
    for (const key of keys) {
      field.press(key)
      await field.deliver()
    }
    expect(field.read()).toBe(end)
  })

  test.each([
    ['pounds', '1|00', '256', '125,6|00'],
    ['pounds', '1,000|', '<<< 5', '15|'],
    ['pence', '12,345|', '<<< 6', '126|'],
    ['sort code', '12|-34-56', '<< 98', '98|-34-56'],
  ] as const)('%s %s, typed %s before the app has answered the first: %s', async (name, place, keys, end) => {
    const field = openAt(system, name, place)
    // A blank parts the bursts, and the app hears of a burst only after its last key. "<<< 5" at
    // "1,000|" leaves "1" and then makes "15".
    for (const burst of keys.split(' ')) {
      for (const key of burst) field.press(key)
      await field.deliver()
    }
    // Only digits are compared with the held value, since its separators may differ from those
    // shown.
    expect([field.read(), held.replace(/\D/g, '')]).toEqual([end, end.replace(/\D/g, '')])
  })

  test.each([
    ['phone', '|', '+44 (0)7700 900456', '7700 900456|'],
    ['sort code', '[12-34-56]', '98 76 54', '98-76-54|'],
    ['sort code', '1[2-34]-56', '9876', '19-87-6|5'],
    ['pence', '[1,234]', '12,50', '12.50|'],
  ] as const)('%s %s, pasted %s: %s', async (name, place, text, end) => {
    const field = openAt(system, name, place)
    // The whole text arrives as one change. "9876" over "1[2-34]-56" gives 1987656, cut to
    // "19-87-65", with the caret behind the fifth digit.
    field.press(text)
    await field.deliver()
    expect(field.read()).toBe(end)
  })

  test('filled in by the system', async () => {
    const field = openAt(system, 'phone', '|')
    field.fill('07700900456')
    await field.deliver()
    expect(field.read()).toBe('7700 900456|')
  })

  test('the client can move the caret on after a change', async () => {
    const field = openAt(system, 'pounds', '1|00')
    field.press('2')
    await field.deliver()
    // After the "2" the caret is at "1,2|00". The delivery that follows must not pull it back
    // there from its new place.
    field.tap('1')
    await field.deliver()
    expect(field.read()).toBe('1|,200')
  })

  test.each([
    ['pence', '١٢٣٤٫٥٠', '1,234.50'],
    ['day', '۰۱۰۲۲۰۲۰', '01/02/2020'],
    ['sort code', '१२३४५६', '12-34-56'],
    ['pence', '１２．５０', '12.50'],
  ] as const)('%s typed %s: %s', async (name, keys, text) => {
    // The mask's \D would drop these digits, so they must have become 0 to 9 before its handler
    // gets the text.
    const field = openAt(system, name, '|')
    for (const key of keys) {
      field.press(key)
      await field.deliver()
    }
    expect(field.read()).toBe(`${text}|`)
  })
})

test('the key "Delete" passes a character of the app\'s own', async () => {
  const field = openAt('web', 'sort code', '12|-34-56')
  // Only the two rounds count, not the letters: the first passes the dash, the second deletes the
  // 3, and 12456 is left.
  for (const _ of 'ab') {
    field.press('>')
    await field.deliver()
  }
  expect(field.read()).toBe('12-|45-6')
})
