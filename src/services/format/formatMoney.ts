import type { Figure } from '../decimal'
import { compare, isZero, roundDown, roundHalfUp, toFinite } from '../decimal'

interface MoneyOptions {
  /** With pence where there are any; else whole pounds, rounded down. */
  isFloat?: boolean
  /** Pence also when they are ".00"; an amount of 0 stays "£0". */
  requiredPence?: boolean
  /** When false, an amount below a penny reads "<£0.01". */
  displayZero?: boolean
}

/** The one way to show an amount, be it a decimal text of the platform's or a number. */
export const formatMoney = (
  amount: Figure,
  { isFloat = false, requiredPence = false, displayZero = true }: MoneyOptions = {},
) => {
  if (toFinite(amount) === undefined) return ''
  if (isFloat && !displayZero && compare(amount, 0) > 0 && compare(amount, '0.01') < 0) return '<£0.01'
  const hasPence = isFloat && !isZero(amount)
  const rounded = hasPence ? roundHalfUp(amount, 2) : roundDown(amount, 0)
  const [pounds = '', pence] = rounded.replace('-', '').split('.')
  const sign = rounded.startsWith('-') ? '-' : ''
  const grouped = pounds.replace(/\B(?=(\d{3})+$)/g, ',')
  return `${sign}£${grouped}${pence && (requiredPence || pence !== '00') ? `.${pence}` : ''}`
}
