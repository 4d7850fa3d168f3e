import type { Portfolio } from '@/api'
import { aPortfolio, aPreset } from '@/testing'
import {
  hasZeroPreset,
  isActive,
  isHidden,
  isLock,
  isSupported,
  isSupportedPortfolioMarketplace,
  isVisible,
  isYearlyReviewTime,
} from './predicates'

const display = { is_hidden: false, position: null, regulatory_type_position: null }
const hidden = { display: { ...display, is_hidden: true } }
const funded = { first_topup: '2024-01-02' }
const unfunded = { first_topup: null, current_balance: '0.00' }

afterEach(() => jest.useRealTimers())

it.each<[string, (portfolio?: Portfolio) => boolean, Partial<Portfolio>, boolean]>([
  ['a ready-made one is not supported', isSupported, { manage_type: 'SELF_SELECTED' }, false],
  ['but is in the marketplace', isSupportedPortfolioMarketplace, { manage_type: 'SELF_SELECTED' }, true],
  [
    'an unknown wrapper is in neither',
    isSupportedPortfolioMarketplace,
    { regulatory_type: 'LISA' as 'ISA' },
    false,
  ],
  ['without display settings it is not hidden', isHidden, { display: undefined }, false],
  ['one being closed is visible', isVisible, { state: 'CLOSING' }, true],
  ['a new one is not', isVisible, { state: 'NEW' }, false],
  ['a hidden one is not', isVisible, hidden, false],
  ['one with nothing in it is not active', isActive, unfunded, false],
  ['one with a bonus only is', isActive, { ...unfunded, current_balance: '0.01' }, true],
  ['one that was emptied still is', isActive, { ...funded, current_balance: '0.00' }, true],
])('%s', (_, test, fields, expected) => {
  expect(test(aPortfolio(fields))).toBe(expected)
  expect(test(undefined)).toBe(false)
})

it('misses the preset of a portfolio that has none of the list', () => {
  const presets = [aPreset({ id: 5 })]
  expect(hasZeroPreset(aPortfolio({ preset: 5 }), presets)).toBe(false)
  expect(hasZeroPreset(aPortfolio({ preset: 6 }), presets)).toBe(true)
  expect(hasZeroPreset(null, presets)).toBe(true)
})

describe('after a change of its allocation on a Friday', () => {
  const friday = { preset_modified: '2024-06-07T12:00:00Z' }
  it.each<[string, string, Partial<Portfolio>, boolean]>([
    ['it is locked that day', '2024-06-07T13:00:00Z', funded, true],
    ['and on Tuesday', '2024-06-11T12:00:00Z', funded, true],
    ['it is free on Wednesday', '2024-06-12T12:00:00Z', funded, false],
    ['a new one is free', '2024-06-07T13:00:00Z', { ...funded, state: 'NEW' }, false],
    ['an unfunded one is free', '2024-06-07T13:00:00Z', unfunded, false],
    ['one that never changed is free', '2024-06-07T13:00:00Z', { ...funded, preset_modified: null }, false],
  ])('%s', (_, now, fields, expected) => {
    jest.useFakeTimers({ now: new Date(now) })
    expect(isLock(aPortfolio({ ...friday, ...fields }))).toBe(expected)
  })
})

it.each([
  ['the day before 18 months are complete', new Date(2024, 6, 14, 23), false],
  ['early on the day itself', new Date(2024, 6, 15, 1), true],
])('the yearly review on %s', (_, now, expected) => {
  jest.useFakeTimers({ now })
  const data_confirmed = new Date(2023, 0, 15, 18).toISOString()
  expect(isYearlyReviewTime(aPortfolio({ data_confirmed }))).toBe(expected)
})
