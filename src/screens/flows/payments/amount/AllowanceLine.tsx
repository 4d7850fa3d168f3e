/*
 * Puts the allowance of a tax wrapper into one sentence above or below an amount.
 */
import type { Allowance } from '@/api'
import { formatMoney } from '@/services'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

interface AllowanceLineProps extends Pick<TypographyProps, 'align'> {
  wrapper: 'ISA' | 'SIPP'
  allowance?: Allowance | null
}

/**
 * The ISA figure is what remains, the SIPP figure the whole allowance. A missing or null allowance
 * reads as zero.
 */
export const AllowanceLine = ({ wrapper, allowance, align }: AllowanceLineProps) => (
  <Typography size={14} align={align}>
    {wrapper === 'ISA'
      ? `You can add the maximum of ${formatMoney(allowance?.remaining_allowance ?? 0, { isFloat: true })}`
      : `Personal Pension annual allowance is ${formatMoney(allowance?.total_allowance ?? 0, { isFloat: true })}`}
  </Typography>
)
