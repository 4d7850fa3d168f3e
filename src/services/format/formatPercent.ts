import type { Figure } from '../decimal'
import { compare, roundHalfUp, toFinite } from '../decimal'

interface PercentOptions {
  withPlus?: boolean
  /** When false, the value is rounded to whole percent. */
  isFloat?: boolean
  fractionalLength?: number
  /** Keeps the zeros at the end of the decimals. */
  fullFractionalLength?: boolean
}

/** `value` is in percent already: 12.5 is "12.5%". */
export const formatPercent = (
  value: Figure,
  {
    withPlus = false,
    isFloat = true,
    fractionalLength = 2,
    fullFractionalLength = false,
  }: PercentOptions = {},
) => {
  if (toFinite(value) === undefined) return ''
  const direction = compare(value, 0)
  if (direction === 0) return '0%'
  const sign = direction < 0 ? '-' : withPlus ? '+' : ''
  const digits = roundHalfUp(value, isFloat ? fractionalLength : 0).replace('-', '')
  const hasSpareZeros = digits.includes('.') && !fullFractionalLength
  return `${sign}${hasSpareZeros ? digits.replace(/\.?0+$/, '') : digits}%`
}
