/*
 * Checks which days of the month a savings plan accepts.
 */
import { dayOfMonthRules } from './planRules'

test.each([
  ['1', true],
  ['01', true],
  ['28', true],
  ['0', false],
  ['29', false],
  ['1.5', false],
])('a plan on day %s of the month: %s', (day, isAllowed) => {
  // A refusal is a text, which is truthy too, hence the comparison with true.
  expect(dayOfMonthRules().validate(day) === true).toBe(isAllowed)
})
