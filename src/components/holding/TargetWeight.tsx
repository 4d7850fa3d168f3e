/*
 * Formats a target with a slash before it, small and muted, and without a space so that it joins
 * the weight it follows.
 */
import type { Decimal } from '@/api'
import { formatMinimalPercent } from '@/services'
import { Typography, useTheme } from '@/theme'

/** Follows an actual weight within its line: "/40%". */
export const TargetWeight = ({ target }: { target?: Decimal | number | null }) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  return (
    <Typography size={12} style={{ color }}>
      {`/${formatMinimalPercent(target)}`}
    </Typography>
  )
}
