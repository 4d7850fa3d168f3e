/*
 * Runs the form rules directly, without a form, and compares the first message that a value gets;
 * undefined means that it passed all checks.
 */
import { amountRules, emailRegex, passwordValidateRules, phoneRules } from './rules'

/** The first message of the checks, as a form shows it. */
const check = <Value>(checks: Record<string, (value: Value) => true | string>, value: Value) =>
  Object.values(checks)
    .map((rule) => rule(value))
    .find((result) => result !== true)

it.each([
  ['a.b+c@brimvale.example', true],
  ['"any thing"@brimvale.example', true],
  ['a@[127.0.0.1]', true],
  ['brimvale.example', false],
  ['a..b@brimvale.example', false],
  ['.a@brimvale.example', false],
  ['a@brimvale.e', false],
  ['a b@brimvale.example', false],
])('the address %s passes: %s', (address, passes) => {
  expect(emailRegex.test(address)).toBe(passes)
})

// Zero as a number stands for an empty field and passes, while the typed "0" is checked. "abc"
// becomes NaN, which fails both bounds, and the maximum is checked first.
it.each([
  [50, '49.99', 'Must be at least £50'],
  [50, '50', undefined],
  [50, '100000000', 'Maximum amount is £99,999,999'],
  [50, 'abc', 'Maximum amount is £99,999,999'],
  [1, '', undefined],
  [1, null, undefined],
  [1, 0, undefined],
  [1, '0', 'Must be at least £1'],
])('with a minimum of %d the amount %j gives %s', (min, amount, message) => {
  expect(check(amountRules(min), amount)).toBe(message)
})

// Each password breaks one rule alone, so the message can't come from another. "É" is a capital,
// but lies outside A to Z.
it.each([
  ['Ab1 efghij', 'Password cannot contain space character'],
  ['Abcdefghij', 'Password must contain at least 1 digit'],
  ['Éa1defghij', 'Password must contain at least 1 capital latin letter'],
  ['Abcdefghi1', undefined],
])('the password %s gives %s', (password, message) => {
  expect(check(passwordValidateRules(), password)).toBe(message)
})

// A missing value passes, but an empty text doesn't. Without "+" there is no country to read the
// number by.
it.each([
  ['+447700900456', true],
  ['+4477', false],
  ['07700900456', false],
  ['', false],
  [undefined, true],
])('the phone number %j passes: %s', (phone, passes) => {
  expect(check(phoneRules().validate, phone) === undefined).toBe(passes)
})
