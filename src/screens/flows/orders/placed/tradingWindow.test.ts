import { isTradingWindowTime } from './tradingWindow'

test.each([
  ['2025-01-15T13:59:59Z', false],
  ['2025-01-15T14:00:00Z', true],
  ['2025-01-15T18:59:59Z', true],
  ['2025-01-15T19:00:00Z', false],
  // Summer time, an hour ahead of UTC.
  ['2025-07-15T12:59:59Z', false],
  ['2025-07-15T13:00:00Z', true],
  ['2025-07-15T18:00:00Z', false],
  ['2025-07-15T23:30:00Z', false],
  // The days on which the clocks change.
  ['2025-03-30T13:30:00Z', true],
  ['2025-10-26T13:30:00Z', false],
  ['2030-03-31T13:00:00Z', true],
  ['2030-03-30T13:00:00Z', false],
])('at %s trading runs: %s', (now, isRunning) => {
  expect(isTradingWindowTime(new Date(now))).toBe(isRunning)
})
