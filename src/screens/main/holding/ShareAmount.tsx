/*
 * Works out a percentage of a total and prints it as a small line of money.
 */
import type { Decimal } from '@/api'
import { formatMoney, percentOf } from '@/services'
import { Typography, useTheme } from '@/theme'

interface ShareAmountProps {
  /** In percent. */
  weight: Decimal
  /**
   * The amount that 100 percent stands for: a weight of 12.5 and a total of 2000 give 250.
   */
  total: Decimal
  align?: 'right'
}

/** What a weight is in pounds. */
export const ShareAmount = ({ weight, total, align }: ShareAmountProps) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  return (
    <Typography size={14} align={align} style={{ color }}>
      {formatMoney(percentOf(weight, total), { isFloat: true, requiredPence: true, displayZero: false })}
    </Typography>
  )
}
