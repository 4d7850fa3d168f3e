import { Text } from 'react-native'
import { formatMinimalPercent } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import type { HoldingSecurityRowProps } from './HoldingSecurityRow'
import { HoldingSecurityRow } from './HoldingSecurityRow'
import { TargetWeight } from './TargetWeight'

interface HoldingSecurityCardProps extends HoldingSecurityRowProps {
  /** The weight now, in percent. */
  actual?: number
  /** The wished weight, in percent. */
  target?: number
  /** Shows the change from `actual` to `target`. */
  review?: boolean
}

/** One ETF inside a holding. */
export const HoldingSecurityCard = ({ actual, target, review = false, ...row }: HoldingSecurityCardProps) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  const hasBoth = actual !== undefined && target !== undefined
  // On a small phone the two weights and their arrow would take two lines.
  const size = hasBoth && review && Metrics.isSmallDevice ? 15 : 18
  return (
    <HoldingSecurityRow {...row}>
      <Typography size={size} weight={hasBoth && review ? 'regular' : 'semibold'}>
        {/* A weight of 0 alone counts as none. */}
        {!hasBoth && formatMinimalPercent(actual || target || undefined)}
        {hasBoth && <Text style={review && { color }}>{formatMinimalPercent(actual)}</Text>}
        {hasBoth && (review ? ` → ${formatMinimalPercent(target)}` : <TargetWeight target={target} />)}
      </Typography>
    </HoldingSecurityRow>
  )
}
