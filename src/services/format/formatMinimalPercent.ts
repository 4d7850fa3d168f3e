import type { Figure } from '../decimal'
import { compare, toFinite } from '../decimal'
import { formatPercent } from './formatPercent'

/** Never shows a small share as zero: below the last decimal it reads "< 0.1%". */
export const formatMinimalPercent = (value: Figure, { fractionalLength = 1 } = {}) => {
  if (toFinite(value) === undefined) return '—'
  if (compare(value, 0) <= 0) return '0%'
  const step = `0.${'1'.padStart(fractionalLength, '0')}`
  // A narrow no-break space.
  if (compare(value, step) < 0) return `<\u202f${step}%`
  return formatPercent(value, { fractionalLength })
}
