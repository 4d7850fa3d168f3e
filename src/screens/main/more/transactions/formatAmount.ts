import type { Transaction } from '@/api'
import { formatMoney, isZero } from '@/services'

/** What came in or, with a minus, what went out. */
export const formatAmount = ({ credit, debit }: Transaction) => {
  if (!isZero(debit)) return `-${formatMoney(debit, { isFloat: true }).replace('-', '')}`
  return isZero(credit) ? '—' : formatMoney(credit, { isFloat: true })
}
