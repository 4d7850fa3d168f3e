/*
 * Rules for a person's details. The birthday check goes from presence to parsing to age and
 * returns at the first failure.
 */
import { differenceInYears } from 'date-fns/differenceInYears'
import { isValid } from 'date-fns/isValid'
import { convertToDate } from '@/services'

export const birthdayPattern = 'dd/MM/yyyy'

export const latinLetter = { value: /[a-z]/i, message: 'Invalid character' }

/** True, or what is wrong with a typed date of birth. */
export const checkBirthday = (typed: string | undefined, today = new Date()) => {
  if (!typed) return 'Date of birth can’t be empty'
  const birthday = convertToDate(typed, birthdayPattern)
  if (!isValid(birthday)) return 'Invalid date'
  const age = differenceInYears(today, birthday)
  if (age >= 100) return 'You must be younger than 100 years old'
  // On 15 June 2026, 16/06/2008 gives an age of 17, hence the message.
  return age >= 18 || 'You must be at least 18 years old'
}
