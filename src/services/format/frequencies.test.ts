/*
 * Checks that the name and the period come from the same entry, and that an unknown or null id
 * falls back to monthly.
 */
import { frequencyName, frequencyPeriod } from './frequencies'

// The id is "FORTNIGHT"; "FORTNIGHTLY" matches no entry and so gets the monthly fallback.
test.each([
  ['FORTNIGHT', 'Fortnightly', 'every 2 weeks'],
  ['WEEKLY', 'Weekly', 'a week'],
  ['FORTNIGHTLY', 'Monthly', 'a month'],
  [null, 'Monthly', 'a month'],
])('%s pays %s, %s', (id, name, period) => {
  expect([frequencyName(id), frequencyPeriod(id)]).toEqual([name, period])
})
