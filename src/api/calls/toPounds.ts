import { compare, toFinite } from '@/services'
import type { Decimal } from '../records/common'

/**
 * For the calls that take their pounds as a number: exactly what the client has seen. An amount that no number holds
 * throws, so that nothing is sent.
 */
export const toPounds = (amount: Decimal): number => {
  const pounds = toFinite(amount)
  if (pounds === undefined || compare(pounds, amount) !== 0) throw new Error('No number holds this amount')
  return pounds
}
