import type { Decimal } from '@/api'
import { add } from '@/services'

export type MoneyText = {
  shown: string
  /** The text of the phone's own field before it was formatted: more keys can come before it shows `shown`. */
  typed?: string
  /** Further digits at the end would belong to pence that the field doesn't take. */
  isClosed: boolean
  /** A comma was typed: it means a point until three digits have followed it. */
  comma?: { pounds: string; digits: string }
}

/** Groups the thousands. Pence beyond two digits are cut, whole pence of ".00" left out, and zeros at the start. */
export const formatMoneyText = (
  value: string | number | null | undefined,
  isFloat: boolean,
  keepsZeros = false,
) => {
  const text = typeof value === 'number' ? (Number.isFinite(value) ? add(value, 0) : '') : (value ?? '')
  const [, sign = '', whole = '', pence = ''] = /^(-?)(\d*)(\.\d{0,2})?/.exec(text.trim()) ?? []
  if (!whole && !pence) return ''
  const pounds = keepsZeros ? whole : whole.replace(/^0+/, '')
  const grouped = (pounds || '0').replace(/\B(?=(\d{3})+$)/g, ',')
  return sign + grouped + (isFloat && pence !== '.00' ? pence : '')
}

/** Digits with at most one point, and two digits behind it. */
const clean = (typed: string) => {
  const text = typed.replace(/[^\d.]/g, '')
  const point = text.indexOf('.')
  if (point < 0) return text
  const digits = text.replaceAll('.', '')
  return `${digits.slice(0, point)}.${digits.slice(point, point + 2)}`
}

/** The amount as the form keeps it. */
export const toAmount = ({ shown }: Pick<MoneyText, 'shown'>) =>
  shown.replaceAll(',', '').replace(/^0+(?=\d)/, '')

/** The amount to send. "250." is in the field while pence are being typed, but the platform refuses it. */
export const finishAmount = (amount: Decimal) =>
  typeof amount === 'number' ? add(amount, 0) : amount.replace(/\.$/, '')

const getAdded = ({ shown }: MoneyText, typed: string) =>
  typed.startsWith(shown) ? typed.slice(shown.length) : ''

/** The part of `text` that has replaced a part of the text `before`. */
const getInserted = (before: string, text: string) => {
  let start = 0
  while (start < text.length && text[start] === before[start]) start += 1
  let end = text.length
  const shift = before.length - end
  while (end > start && end + shift > start && text[end - 1] === before[end + shift - 1]) end -= 1
  return text.slice(start, end)
}

/** Reads a typed or pasted "12,50" as 12.50. What is left of an edited "1,234" can look the same, and is no decimal. */
const readComma = ({ shown, typed = shown }: MoneyText, text: string) => {
  const isPutIn = [shown, typed].every((before) => /[,٫]|../.test(getInserted(before, text)))
  const [, pounds, pence] = (isPutIn && /^(.*)[,٫](\d{1,2})\D*$/.exec(text)) || []
  return pounds === undefined ? text : `${pounds.replace(/\D/g, '')}.${pence}`
}

/**
 * A field of whole pounds doesn't show a typed point, and no field shows ".00". `isClosed` remembers them: without
 * it, typing 12.50 would give 1250.
 */
const change = (before: MoneyText, typed: string, isFloat: boolean): MoneyText => {
  const added = getAdded(before, typed)
  if (before.isClosed && added && !(isFloat && /^[.,٫]/.test(added))) return before

  // A comma at the end was typed as a point, unless it is what a deletion has left of the grouping, be it an older one.
  const isCut = before.typed !== typed && before.typed?.startsWith(typed)
  const isShorter = isCut || typed.length < before.shown.length
  const amount = readComma(before, typed)
  const text = clean(isShorter ? amount : amount.replace(/[,٫]$/, '.'))
  const isInsertion = typed.length === before.shown.length + 1
  const isClosed = text.includes('.') ? !isFloat || text.endsWith('.00') : before.isClosed && isInsertion
  // Somebody who deletes the 1 of 1,000 is about to type another digit there.
  const isFirstGone = isShorter && before.shown.replaceAll(',', '').endsWith(text)
  const shown = formatMoneyText(text, isFloat, isFirstGone)
  return { shown, typed: text.includes('.') ? undefined : typed, isClosed }
}

/** The text after a change by the client. */
export const typeMoneyText = (before: MoneyText, typed: string, isFloat: boolean): MoneyText => {
  const added = getAdded(before, typed)
  const next = change(before, typed, isFloat)
  if (added === ',' && /^[1-9][\d,]*$/.test(before.shown))
    return { ...next, comma: { pounds: toAmount(before), digits: '' } }
  if (!before.comma || !/^\d$/.test(added)) return { ...next, comma: undefined }
  const comma = { ...before.comma, digits: before.comma.digits + added }
  if (comma.digits.length < 3) return { ...next, comma }
  return { shown: formatMoneyText(comma.pounds + comma.digits, isFloat), isClosed: false }
}
