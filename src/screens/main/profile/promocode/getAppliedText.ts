/*
 * Builds the sentence about a code's bonus, naming an amount only when both ends of its range are
 * usable numbers.
 */
import type { PromocodeBonus } from '@/api'
import { compare, formatMoney, toFinite } from '@/services'

const condition = 'when opening any account and investing £100'

/** What an accepted code promises. */
export const getAppliedText = (bonus?: Partial<PromocodeBonus['bonus']> | null) => {
  const { min, max } = bonus ?? {}
  if (toFinite(min) === undefined || toFinite(max) === undefined)
    return `You'll receive your bonus ${condition}.`
  // Compared as amounts, not as strings: '50' and '50.00' are equal and give `of £50`.
  const amount =
    compare(min, max) === 0 ? `of ${formatMoney(min)}` : `between ${formatMoney(min)}-${formatMoney(max)}`
  return `You'll receive your bonus ${amount} ${condition}`
}
