import type { KeyboardTypeOptions } from 'react-native'

const numberPads = new Set<KeyboardTypeOptions | undefined>([
  'numeric',
  'number-pad',
  'decimal-pad',
  'phone-pad',
])

export const isNumberPad = (keyboardType?: KeyboardTypeOptions) => numberPads.has(keyboardType)

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code))

/** The ten digits of a script follow each other, and some scripts do, too. */
const readDigit = (digit: string) => {
  const code = digit.codePointAt(0)!
  let zero = code
  while (isDigit(zero - 1)) zero -= 1
  return String((code - zero) % 10)
}

/** A number pad types the digits, the point and the comma of the keyboard's own script: Arabic, Persian, Hindi. */
export const toPlainDigits = (text: string) =>
  text
    .replace(/(?!\d)\p{Nd}/gu, readDigit)
    .replace(/[٫．]/g, '.')
    .replace(/[٬،，]/g, ',')

/** The client's own characters of a number. The others come and go with its layout. */
export const readKeys = (text: string) => toPlainDigits(text).replace(/[^\d.+]/g, '')

/**
 * Where the caret belongs once the app has laid out a typed number as `shown`: between the same digits. It stands right
 * behind the first of them, so that Backspace meets a digit and no comma, or right before the second for the key "Delete".
 */
export const placeCaret = (typed: string, caret: number, shown: string, isForward = false) => {
  const before = readKeys(typed.slice(0, caret))
  const after = readKeys(typed.slice(caret))
  const all = readKeys(shown)
  let kept = 0
  while (kept < before.length && before[kept] === all[kept]) kept += 1
  // What the app has added or cut lies before the caret, unless only the digits behind it have changed.
  const isCutBehind = kept === before.length && before.length + after.length > all.length
  const count = all.endsWith(after) && !isCutBehind ? all.length - after.length : kept
  const start = new RegExp(`^(?:[^\\d.+]*[\\d.+]){${count}}${isForward ? '[^\\d.+]*' : ''}`)
  return start.exec(shown)?.[0].length ?? 0
}
