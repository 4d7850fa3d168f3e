import { getIncomeFilters, getTradeFilters } from '@/services'
import { aTradeEvent, aTransaction } from '@/testing'
import { toFiltersState, toTransactionQuery } from './filtersState'
import { formatAmount } from './formatAmount'

afterEach(() => jest.useRealTimers())

const trade = (type: 'BUY' | 'SELL') => aTradeEvent({ type, date: '2026-06-01' })
const between = (from: string, to: string) => ({ dateRange: { from, to } })

test.each([
  [between('2026-06-01', '2026-06-30'), [], '2026-06-01', '2026-06-30'],
  [getIncomeFilters('2026-06-15'), ['income'], '2026-06-01', '2026-06-30'],
  [getTradeFilters([trade('BUY')]), ['purchases'], '2026-06-01', '2026-06-01'],
  [getTradeFilters([trade('SELL')]), ['sales'], '2026-06-01', '2026-06-01'],
  [getTradeFilters([trade('BUY'), trade('SELL')]), [], '2026-06-01', '2026-06-01'],
  [{ date: 'month' }, [], '2026-06-20', '2026-07-20'],
  [{ date: 'prevTaxYear' }, [], '2025-04-06', '2026-04-05'],
  [{ date: 'month', ...between('2026-01-01', '2026-01-02') }, [], '2026-01-01', '2026-01-02'],
  [{ date: 'month', ...between('x', '2026-01-02') }, [], '2026-06-20', '2026-07-20'],
  [between('2026-02-01', '2026-02-30'), [], undefined, undefined],
  [{ transactionType: 'gifts', date: 'decade' }, [], undefined, undefined],
  [between('2026', '2027'), [], undefined, undefined],
])('%j asks for the types %j from %s to %s', (filters, types, from, to) => {
  // Half past midnight in London, when it is still the day before in UTC.
  jest.useFakeTimers({ now: new Date(2026, 6, 20, 0, 30) })
  const query = toTransactionQuery(toFiltersState(filters))
  expect([query.types, query.date_from, query.date_to]).toEqual([types, from, to])
})

test.each([
  ['0.00', '0.00', '—'],
  ['1250.50', '0.00', '£1,250.50'],
  ['0.00', '20.00', '-£20'],
  ['5.00', '0.10', '-£0.10'],
])('credit %s and debit %s read %s', (credit, debit, text) => {
  expect(formatAmount(aTransaction({ credit, debit }))).toBe(text)
})
