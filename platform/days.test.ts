/** @jest-environment node */
import { addDays, addMonths, daysBetween, isDay, londonDay, londonTime, taxYearStart } from './days'

test('the London day changes at midnight there, also in summer time', () => {
  expect(londonDay('2026-07-01T22:59:00Z')).toBe('2026-07-01')
  // London is an hour ahead of UTC in July, so 23:00 UTC is already midnight there.
  expect(londonDay('2026-07-01T23:00:00Z')).toBe('2026-07-02')
  expect(londonDay('2026-01-01T23:59:00Z')).toBe('2026-01-01')
})

test('a London time is an hour earlier in UTC in summer', () => {
  expect(londonTime('2026-07-01', '16:30')).toBe('2026-07-01T15:30:00.000Z')
  expect(londonTime('2026-01-05', '16:30')).toBe('2026-01-05T16:30:00.000Z')
})

test('days, months and tax years are counted on the calendar', () => {
  expect(addDays('2026-02-28', 1)).toBe('2026-03-01')
  // February 2026 has no 31st, so the date falls back to the month's last day.
  expect(addMonths('2026-03-31', -1)).toBe('2026-02-28')
  expect(addMonths('2026-01-15', -13)).toBe('2024-12-15')
  // Summer time begins on 29 March 2026, and that shorter day must still count as a whole one.
  expect(daysBetween('2026-03-28', '2026-03-30')).toBe(2)
  expect(taxYearStart('2026-04-05')).toBe('2025-04-06')
  expect(taxYearStart('2026-04-06')).toBe('2026-04-06')
  // 29 February fits the pattern in both years but exists only in 2028.
  expect([isDay('2026-02-29'), isDay('2028-02-29'), isDay('today')]).toEqual([false, true, false])
})
