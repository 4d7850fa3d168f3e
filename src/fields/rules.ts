/*
 * Holds the rules that forms put on email, password, phone and amount fields. Each function builds
 * a new object of rules, in which a check gives true or the message to show. The order of the
 * checks within an object matters, since the first failure is the one shown.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js/min'
import { formatMoney } from '@/services'

/** A check of a field's value: true, or the text that the client reads. */
type Check<Value = unknown> = (value: Value) => true | string

/**
 * Fields that nobody has filled in may hold null or undefined, so the checks below have to take
 * both.
 */
type Text = string | null | undefined

/**
 * Either runs of characters with single dots between them, so "a..b" and ".a" fail, or anything
 * between double quotes, spaces included.
 */
const localPart = String.raw`(?:[^<>()[\]\\.,;:\s@"]+(?:\.[^<>()[\]\\.,;:\s@"]+)*|".+")`
/**
 * Four groups of digits in square brackets, whose size isn't checked, or names with dots that end
 * in at least two letters.
 */
const domain = String.raw`(?:\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})`

/**
 * Has no "g" flag: with it, test() would remember its place and give different answers for the
 * same address.
 */
export const emailRegex = new RegExp(`^${localPart}@${domain}$`)

export const emailRules = () => ({
  required: { value: true, message: 'Email can’t be empty' },
  pattern: { value: emailRegex, message: 'Invalid email address format' },
})

export const passwordRequiredRule = () => ({
  required: { value: true, message: 'Password can’t be empty' },
})

export const passwordLengthRule = () => ({
  minLength: { value: 10, message: 'Password must be at least 10 characters long' },
})

/**
 * A missing password is read as an empty text: it passes the check for spaces and fails the other
 * two. The length isn't checked here.
 */
export const passwordValidateRules = () => ({
  hasSpace: ((value) => !/\s/.test(value ?? '') || 'Password cannot contain space character') as Check<Text>,
  hasDigit: ((value) => /[0-9]/.test(value ?? '') || 'Password must contain at least 1 digit') as Check<Text>,
  hasCapitalLetter: ((value) =>
    /[A-Z]/.test(value ?? '') || 'Password must contain at least 1 capital latin letter') as Check<Text>,
})

/**
 * The "+" counts as well, which leaves 15 digits.
 */
const maxPhoneLength = 16

/** An empty text fails: forms put their own required rule first. */
export const phoneRules = () => ({
  maxLength: {
    value: maxPhoneLength,
    message: `Phone number must have at most ${maxPhoneLength} characters`,
  },
  validate: {
    phoneFormat: ((value) =>
      value === undefined ||
      value === null ||
      parsePhoneNumberFromString(value)?.isPossible() ||
      'Phone number must be in valid international format') as Check<Text>,
  },
})

/** True for an empty field. The text "0" was typed, so it is checked. */
const isNothing = (value: unknown) => value === undefined || value === null || value === '' || value === 0

/** Both bounds are allowed. */
export const amountRules = (min: number, max = 99_999_999) => ({
  lessThanMaximum: ((value) =>
    isNothing(value) || Number(value) <= max || `Maximum amount is ${formatMoney(max)}`) as Check,
  moreThanMinimum: ((value) =>
    isNothing(value) || Number(value) >= min || `Must be at least ${formatMoney(min)}`) as Check,
})
