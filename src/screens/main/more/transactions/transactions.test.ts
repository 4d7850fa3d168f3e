/*
 * Checks the path from given filters to the query for the transactions, and the text of an amount.
 * The filters run through `toFiltersState` and `toTransactionQuery` together, so the cases hold
 * for the pair and not for either alone.
 */
import { getIncomeFilters, getTradeFilters } from '@/services'
import { aTradeEvent, aTransaction } from '@/testing'
import { toFiltersState, toTransactionQuery } from './filtersState'
import { formatAmount } from './formatAmount'

const trade = (type: 'BUY' | 'SELL') => aTradeEvent({ type, date: '2026-06-01' })
const between = (from: string, to: string) => ({ dateRange: { from, to } })

// Each case expects no `period`: a range replaces the name 'month', and the unknown 'decade' is
// dropped. 30 February doesn't parse, which discards the whole range, its good start included.
// Buying and selling together give no type, as one filter can't name both.
test.each([
  [between('2026-06-01', '2026-06-30'), [], '2026-06-01', '2026-06-30'],
  [getIncomeFilters('2026-06-15'), ['income'], '2026-06-01', '2026-06-30'],
  [getTradeFilters([trade('BUY')]), ['purchases'], '2026-06-01', '2026-06-01'],
  [getTradeFilters([trade('SELL')]), ['sales'], '2026-06-01', '2026-06-01'],
  [getTradeFilters([trade('BUY'), trade('SELL')]), [], '2026-06-01', '2026-06-01'],
  [{ date: 'month', ...between('2026-01-01', '2026-01-02') }, [], '2026-01-01', '2026-01-02'],
  [between('2026-02-01', '2026-02-30'), [], undefined, undefined],
  [{ transactionType: 'gifts', date: 'decade' }, [], undefined, undefined],
  [between('2026', '2027'), [], undefined, undefined],
])('%j asks for the types %j from %s to %s', (filters, types, from, to) => {
  const query = toTransactionQuery(toFiltersState(filters))
  expect([query.types, query.date_from, query.date_to, query.period]).toEqual([types, from, to, undefined])
})

// Half a range counts as none: 'x' isn't a date, so the period 'month' applies as if no range had
// been given.
test.each([{}, between('x', '2026-01-02')])('a period keeps its name beside %j', (range) => {
  const query = toTransactionQuery(toFiltersState({ date: 'month', ...range }))
  expect([query.period, query.date_from]).toEqual(['month', undefined])
})

// A debit that isn't zero wins over the credit, as in the last case. Whole pounds lose their
// pence.
test.each([
  ['0.00', '0.00', '—'],
  ['1250.50', '0.00', '£1,250.50'],
  ['0.00', '20.00', '-£20'],
  ['5.00', '0.10', '-£0.10'],
])('credit %s and debit %s read %s', (credit, debit, text) => {
  expect(formatAmount(aTransaction({ credit, debit }))).toBe(text)
})
