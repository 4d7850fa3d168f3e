/*
 * Checks the rules of the registration steps as plain functions, without drawing a page. Tables of
 * cases cover age limits, the length and validity of an address history, the form of an insurance
 * number, and which identifiers are asked for and sent. The tax cases build whole forms from one
 * set of defaults, so that each shows just the countries or numbers that matter to it.
 */
import type { AddressDraft } from '@/components'
import { anAddress } from '@/testing'
import { isValidHistory, needsEarlierAddress, toSentHistory, trimToCover } from './address/addressHistory'
import { checkBirthday } from './person/personRules'
import type { TaxForm } from './tax/taxRules'
import { getAskedIdentifiers, getTaxChanges, hasCorrectNIN } from './tax/taxRules'

/**
 * Four of these ids are keys of nicTitles; Jersey and Canada are not, which is why their citizens
 * are asked for a passport.
 */
const [uk, jersey, italy, france, germany, canada] = [2635167, 3042142, 3175395, 3017382, 2921044, 6251999]

// The dates sit in pairs around each limit: 15/06/2008 is 18 that day and 16/06/2008 still 17,
// 16/06/1926 is 99 and 15/06/1926 already 100. A future date gives a negative age and fails the
// lower limit.
test.each([
  ['15/06/2008', true],
  ['16/06/2008', 'You must be at least 18 years old'],
  ['01/01/2030', 'You must be at least 18 years old'],
  ['16/06/1926', true],
  ['15/06/1926', 'You must be younger than 100 years old'],
  ['31/02/1990', 'Invalid date'],
  ['01/02/19', 'Invalid date'],
  ['', 'Date of birth can’t be empty'],
])('born on %p, on 15 June 2026: %p', (typed, verdict) => {
  expect(checkBirthday(typed, new Date(2026, 5, 15, 0, 1))).toBe(verdict)
})

describe('an address history', () => {
  const lived = (...months: number[]): AddressDraft[] =>
    months.map((months_at_address) => anAddress({ months_at_address, country: uk }))
  const at = (fields: Partial<AddressDraft>) => ({
    ...anAddress({ months_at_address: 12, country: uk }),
    ...fields,
  })

  // 24 and 12 make 36 months, so the third entry is dropped; 12, 12 and 6 make 30, so another is
  // asked for. Four entries of 6 make just 24, yet no fifth is wanted.
  test.each([
    [[24, 12, 10], 2, false],
    [[36, 1], 1, false],
    [[12, 12, 6], 3, true],
    [[6, 6, 6, 6], 4, false],
  ])('of %j months keeps %p entries; asks for another: %p', (months, kept, asks) => {
    expect([trimToCover(lived(...months)).length, needsEarlierAddress(lived(...months))]).toEqual([
      kept,
      asks,
    ])
  })

  test.each([
    ['no time at the current address', lived(0, 36), false],
    ['no time at the last', lived(12, 0), false],
    ['no time at one between', lived(12, 0, 24), true],
    ['a home in Jersey', [at({ country: jersey })], true],
    ['a home abroad', [at({ country: italy })], false],
    ['a former home abroad', [at({}), at({ country: italy })], true],
    ['no city', [at({}), at({ city: '' })], false],
    ['12 in the field of months', [at({ months: 12 })], false],
    ['100 years', [at({ years: 100 })], false],
  ])('with %s', (_, history, isValid) => {
    expect(isValidHistory(history)).toBe(isValid)
  })

  test('is sent without empty times, and with one current address', () => {
    expect(toSentHistory(lived(12, 0, 24))).toMatchObject([
      { months_at_address: 12, is_current: true },
      { months_at_address: 24, is_current: false },
    ])
  })
})

// Spaces and case don't matter. The others fail in turn on a barred prefix, O as second letter, Q
// as first, E as last, and five digits.
test.each([
  ['ab 12 34 56 c', true],
  ['GB123456C', false],
  ['AO123456C', false],
  ['QA123456C', false],
  ['AB123456E', false],
  ['AB12345C', false],
])('%p is a National Insurance number: %p', (typed, isCorrect) => {
  expect(hasCorrectNIN(typed)).toBe(isCorrect)
})

// A British citizenship at any place rules out a foreign number; otherwise the first country
// decides, so France before Italy asks for nothing.
test.each([
  [[italy, uk], germany, ['national_insurance_number']],
  [[france, italy], france, []],
  [[jersey], jersey, ['passport_number']],
  [[canada], uk, ['national_insurance_number', 'passport_number']],
  [[0], undefined, []],
])('citizens of %j who live in %p are asked for %j', (citizenship, residence_id, asked) => {
  expect(Object.keys(getAskedIdentifiers({ citizenship, residence_id }))).toEqual(asked)
})

describe('the identifier that is sent', () => {
  const form = (citizenship: number[], fields: Partial<TaxForm> = {}): TaxForm => ({
    citizenship,
    residence_id: uk,
    national_insurance_number: 'AB123456C',
    national_client_identifier: '',
    passport_number: '',
    ...fields,
  })
  const italian = form([italy], { national_client_identifier: 'RSS85' })
  const canadian = form([canada], { passport_number: 'P1' })

  test.each([
    ['none when nothing has changed', [italian], italian, undefined],
    ['none for an entry without a country', [form([uk])], form([uk, 0]), undefined],
    ['a new insurance number of a Briton', [form([uk])], form([uk], { national_insurance_number: 'B' }), 'B'],
    ['a new passport', [canadian], form([canada], { passport_number: 'P2' }), 'P2'],
    ['the stored insurance number of an Italian who is now British', [italian], form([uk]), 'AB123456C'],
    ['null for an Italian who is now German', [italian], form([germany]), null],
    ['the first again, after another was saved from the page', [italian, form([uk])], italian, 'RSS85'],
  ])('is %s', (_, known, typed, identifier) => {
    // Here undefined means that the key is left out, and null that it is sent empty. The German
    // case gives null: the countries differ, no foreign number is filled in, and the form isn't
    // British.
    expect(getTaxChanges(typed, known).national_client_identifier).toBe(identifier)
  })
})
