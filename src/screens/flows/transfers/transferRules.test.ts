/*
 * Checks the rules behind the ISA and SIPP transfer forms as plain functions, without rendering a
 * screen. The ISA cases start from one valid form and change a field or two, then compare the
 * messages, the request, the analytics data or the preselected portfolio. The SIPP cases cover
 * when a plan number counts as already in progress and which amounts are refused.
 */
import type { Portfolio, SIPPTransfer, TransferProvider } from '@/api'
import { crash } from '@/device'
import { PortfolioActions, stateAfter } from '@/store'
import { aPortfolio } from '@/testing'
import type { ISAForm } from './isa/isaForm'
import { checkISAForm, describeISAForm, getDefaultValues, toISARequest } from './isa/isaForm'
import { searchProviders } from './providers/providerRules'
import { checkSIPPForm, defaultValues, planNumberNotFree } from './sipp/sippForm'

const aProvider = (id: number, regexp: string | null = null, name = 'Old ISA Co'): TransferProvider => ({
  id,
  name,
  regexp,
  error_message: null,
  logo: null,
  regulatory_type: 'ISA',
  signature_type: null,
})

/**
 * Keeps reports out of the real crash service and lets the tests count them.
 */
const report = jest.spyOn(crash, 'captureException').mockImplementation()
// `mockClear` resets the calls but keeps the empty implementation, so each case counts from zero.
beforeEach(() => report.mockClear())

describe('an ISA', () => {
  // Provider 3 wants exactly eight digits, the pattern of 4 doesn't compile, and -1 goes with a
  // name typed by the client.
  const providers = [aProvider(3, '^\\d{8}$'), aProvider(4, '(['), aProvider(-1, null, 'Other')]
  // Valid as it stands, though it holds answers that a 'FULL' transfer hides: 'NO', 'PART' and
  // '12.'.
  const form: ISAForm = {
    portfolio_id: -1,
    isa_provider_id: 3,
    isa_provider_name: 'Corner Bank',
    isa_account: '12345678',
    transfer_type: 'FULL',
    transfer_current_year: 'NO',
    transfer_previous_years: 'PART',
    previous_years_amount: '12.',
    is_confirm: true,
  }

  test.each<[string, Partial<ISAForm>, string[]]>([
    ['a new portfolio is a destination', {}, []],
    [
      'a provider that isn’t listed is none',
      { isa_provider_id: 77 },
      ['Please select a provider or enter a custom one'],
    ],
    ['a broken pattern checks nothing', { isa_provider_id: 4, isa_account: 'x' }, []],
    ['blanks around a pasted account aren’t part of it', { isa_account: ' 12345678 ' }, []],
    ['and are none', { isa_account: ' ' }, ['ISA account cannot be empty']],
    [
      'nor are they a name',
      { isa_provider_id: -1, isa_provider_name: ' ' },
      ['ISA provider name cannot be empty'],
    ],
    ['an amount out of sight isn’t checked', { previous_years_amount: '' }, []],
    [
      'an amount has a limit',
      { transfer_type: 'PARTIAL', previous_years_amount: '100000000' },
      ['Maximum amount is £99,999,999'],
    ],
  ])('%s', (_, changes, messages) => {
    // Fields that pass give falsy values, so an empty list means that nothing was refused.
    expect(Object.values(checkISAForm({ ...form, ...changes }, providers)).filter(Boolean)).toEqual(messages)
    // Only the case with provider 4 meets the broken pattern, which has to be reported exactly
    // once.
    expect(report).toHaveBeenCalledTimes(changes.isa_provider_id === 4 ? 1 : 0)
  })

  test('answers out of sight aren’t sent, but are told to analytics', () => {
    expect(toISARequest(form)).toMatchObject({
      isa_provider_name: null,
      transfer_current_year: 'YES',
      transfer_previous_years: 'ALL',
      previous_years_amount: null,
    })
    // The hidden answers stay as given, except that '12.' becomes '12'. The provider's name comes
    // from the list, not from the typed 'Corner Bank'.
    expect(describeISAForm(form, providers)).toEqual({
      transfer_type: 'ISA',
      reference_number: '12345678',
      provider: 'Old ISA Co',
      transfer_size: 'FULL',
      transfer_current_year: 'NO',
      transfer_previous_years: 'PART',
      previous_years_amount: '12',
    })
  })

  const hidden = { ...aPortfolio().display, is_hidden: true }
  // The last column is the expected destination: 7 is the portfolio itself, -1 a new one.
  test.each<[string, Partial<Portfolio>, number]>([
    ['a hidden DIY ISA is preselected', { regulatory_type: 'ISA', manage_type: 'DIY', display: hidden }, 7],
    ['a general account is not', { regulatory_type: 'GIA', manage_type: 'DIY' }, -1],
    ['nor is a managed ISA', { regulatory_type: 'ISA', manage_type: 'MANAGED' }, -1],
    ['nor is one being closed', { regulatory_type: 'ISA', manage_type: 'DIY', state: 'CLOSING' }, -1],
  ])('%s', (_, portfolio, destination) => {
    const state = stateAfter(
      PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 7, ...portfolio })] }),
    )
    expect(getDefaultValues(state, 7).portfolio_id).toBe(destination)
  })

  // Two names begin with 'Old' and one is 'Other': 'oLD' finds 2 whatever the case, 'ISA' stands
  // only inside names and finds 0, and an empty query keeps all 3.
  test.each([
    ['oLD', 2],
    ['ISA', 0],
    ['', 3],
  ])('the search for "%s" goes by the beginning of a name', (query, count) => {
    expect(searchProviders(providers, query)).toHaveLength(count)
  })
})

const inProgress: SIPPTransfer[] = [
  { id: 1, provider: 12, plan_number: '1234567', amount: '1', created: '2026-03-05T10:00:00Z' },
]

// The pension in progress is with provider 12. Provider 11 has a pattern, so the equal number is
// enough to refuse it; 13 has none and another id, so the number is free.
test.each<[string, TransferProvider, string | false]>([
  ['with the same provider, which has no pattern', aProvider(12), planNumberNotFree],
  ['with the same provider, whose pattern is broken', aProvider(12, '(['), planNumberNotFree],
  ['with another provider that has a pattern', aProvider(11, '\\d'), planNumberNotFree],
  ['with another provider that has none', aProvider(13), false],
])('the number of a pension in progress %s', (_, provider, message) => {
  // The blanks are trimmed before the comparison, so both spellings must give the same result.
  for (const plan_number of ['1234567', ' 1234567 '])
    expect(checkSIPPForm({ ...defaultValues, plan_number }, provider, inProgress).plan_number).toBe(message)
})

// '0.' still counts as zero and is refused, while '0.01' is the smallest step above it.
test.each([
  ['', true],
  ['0.', true],
  ['0.01', false],
])('a pension worth "%s"', (amount, isRefused) => {
  expect(Boolean(checkSIPPForm({ ...defaultValues, amount }, undefined, []).amount)).toBe(isRefused)
})
