import { getDaysBeforePayment, hasPaid } from './getDaysBeforePayment'

const mondays = { frequency: 'WEEKLY', start_day_week: 1 } as const

test.each([
  [mondays, '2026-11-19T23:59', 4],
  [mondays, '2026-11-22T12:00', 1],
  [mondays, '2026-11-23T00:01', 0],
  [{ frequency: 'FORTNIGHT', start_day_week: 5 } as const, '2026-11-18T12:00', 2],
  [{ day_of_month: 15 }, '2027-03-10T18:00', 5],
  // The clocks go forward in between.
  [{ day_of_month: 15 }, '2027-03-20T00:00', 26],
  [{ day_of_month: 1 }, '2027-03-01T18:00', 0],
  [{ frequency: 'MONTHLY', day_of_month: 28 } as const, '2026-12-31T12:00', 28],
  [{ ...mondays, start_day_week: null }, '2026-11-19T12:00', 0],
])('%j on %s: %d days', (plan, today, days) => {
  expect(getDaysBeforePayment(plan, new Date(today))).toBe(days)
})

test.each([
  // A Thursday, and the first Monday after it.
  [mondays, '2026-11-19', '2026-11-23', false],
  [mondays, '2026-11-19', '2026-11-24', true],
  // Whether a plan agreed on its own weekday began at once, nobody knows.
  [mondays, '2026-11-23', '2026-11-29', false],
  [{ day_of_month: 15 }, '2026-11-19', '2026-12-15', false],
  [{ day_of_month: 15 }, '2026-11-19', '2027-05-20', true],
  // A direct debit doesn't tell when it was agreed.
  [{ day_of_month: 15 }, undefined, '2027-05-20', false],
])('%j, agreed on %s, has begun by %s: %s', (plan, valid_from, today, isExpected) => {
  expect(hasPaid({ ...plan, valid_from }, new Date(`${today}T12:00`))).toBe(isExpected)
})
