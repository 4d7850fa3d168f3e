/*
 * Shows an amount as a gain or a loss, by sign and by colour.
 */
import { compare, formatMoney } from '@/services'
import type { Theme } from '@/theme'

type Amount = Parameters<typeof formatMoney>[0]

/** With a plus sign for a gain. */
export const formatReturn = (money: Amount) =>
  `${compare(money, 0) > 0 ? '+' : ''}${formatMoney(money, { isFloat: true })}`

/**
 * 12.5 gets `secondary`, -3 gets `statusError`, and 0 a minor colour, just as it gets no plus
 * sign.
 */
export const getReturnColor = (money: Amount, { colors }: Theme) => {
  const direction = compare(money, 0)
  if (direction === 0) return colors.contentOnBackgroundMinor
  return direction > 0 ? colors.secondary : colors.statusError
}
