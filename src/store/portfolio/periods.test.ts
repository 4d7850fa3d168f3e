import { filterDataByPeriod, PeriodType } from './periods'

afterEach(() => jest.useRealTimers())

const { WEEK, MONTH, SIX_MONTHS, YEAR, MAX } = PeriodType

it.each([
  // Period, now, the day before it begins, its first day.
  [WEEK, new Date(2024, 2, 8, 23, 30), '2024-02-29', '2024-03-01'],
  [MONTH, new Date(2024, 2, 31, 0, 5), '2024-02-28', '2024-02-29'],
  [MONTH, new Date(2023, 2, 31, 12), '2023-02-27', '2023-02-28'],
  [SIX_MONTHS, new Date(2024, 7, 31, 12), '2024-02-28', '2024-02-29'],
  [YEAR, new Date(2024, 1, 29, 12), '2023-02-27', '2023-02-28'],
])('period %s on %s leaves out %s and begins with %s', (period, now, dayBefore, firstDay) => {
  jest.useFakeTimers({ now })
  const points = [{ date: dayBefore }, { date: firstDay }, { date: '2024-12-01' }]
  expect(filterDataByPeriod(period, points)).toEqual(points.slice(1))
  expect(filterDataByPeriod(MAX, points)).toBe(points)
})
