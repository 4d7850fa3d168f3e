/*
 * Checks which bars, total and maximum useDividendsChart derives from the paid history for
 * different periods. Each case fills a fresh store, renders the hook against it and compares the
 * result.
 */
import { renderHook } from '@testing-library/react-native'
import type { IncomePoint } from '@/api'
import { createStore, PeriodType, PortfolioActions } from '@/store'
import { withStore } from '@/testing'
import { useDividendsChart } from './useDividendsChart'

const portfolioId = 12
const { WEEK, MONTH, SIX_MONTHS, MAX } = PeriodType

// The periods count back from today, so the clock must stand still: six months before 20 March
// 2026 leaves out June 2025 and keeps February and March.
jest.useFakeTimers({ now: new Date('2026-03-20T12:00:00') })

/**
 * March alone names a payer, and so it is the one bar expected to offer a tooltip.
 */
const paidBy = [{ id: 1, ticker: 'NLWD', paid_out: '2.50' }]
const months: IncomePoint[] = [
  { date: '2025-06-01', paid_out: '0.10' },
  { date: '2026-02-01', paid_out: '0.20' },
  { date: '2026-03-01', paid_out: '2.50', paid_out_by_security: paidBy, last_week_paid_out: '0.70' },
]
/** The platform may send the week's income by itself. */
const weekAlone = {
  paid_out: '0',
  last_week_paid_out: '0.70',
  paid_out_by_security: paidBy,
} as IncomePoint

// All months add up to 0.10 + 0.20 + 2.50 = 2.80, and six months to 2.70. The week takes 0.70 from
// last_week_paid_out rather than the 2.50 of the month. Without bars the maximum is still 0.1, not
// zero.
test.each<[string, IncomePoint[], PeriodType, string, number, string[]]>([
  ['every month', months, MAX, '2.80', 2.5, ['2025-06-01', '2026-02-01', '2026-03-01']],
  ['the months of the period', months, SIX_MONTHS, '2.70', 2.5, ['2026-02-01', '2026-03-01']],
  ['the last week, named after its month', months, WEEK, '0.70', 0.7, ['2026-03-01']],
  ['the last week without a date', [...months, weekAlone], WEEK, '0.70', 0.7, ['2026-03-01']],
  ['nothing', months.slice(0, 1), MONTH, '0', 0.1, []],
  ['nothing at all', [], WEEK, '0', 0.1, []],
])('the bars stand for %s', async (_, paid, period, total, max, dates) => {
  const { store } = await createStore()
  store.dispatch(
    PortfolioActions.setHistoryData({ portfolioId, history: { performance: [], contributions: [], paid } }),
  )
  const { result } = renderHook(() => useDividendsChart({ portfolioId, period }), {
    wrapper: withStore(store),
  })
  const { dividendsValues } = result.current
  expect(dividendsValues).toMatchObject({ paidValue: total, max })
  expect(dividendsValues.data.map(({ date }) => date)).toEqual(dates)
  expect(dividendsValues.data.map(({ showTooltip }) => showTooltip)).toEqual(
    dates.map((date) => date === '2026-03-01'),
  )
})
