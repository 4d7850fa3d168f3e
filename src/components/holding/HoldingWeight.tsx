/*
 * Writes a weight as one line of text: alone, as "3%/5%", or as "3% → 5%" in a review. In a pair
 * the less important number is the muted one, which is the target normally and the old weight in a
 * review.
 */
import { Text } from 'react-native'
import { formatMinimalPercent } from '@/services'
import { Typography, useTheme } from '@/theme'

interface HoldingWeightProps {
  actual?: number
  target?: number
  review: boolean
}

/** A weight beside its target or, in a review, on its way there. */
export const HoldingWeight = ({ actual, target, review }: HoldingWeightProps) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  // Compared with undefined, so that a weight of 0 still makes a pair.
  const hasBoth = actual !== undefined && target !== undefined
  const first = formatMinimalPercent(actual ?? target)
  return (
    <Typography lineHeight="small">
      {!hasBoth && first}
      {hasBoth && !review && (
        <>
          {first}
          <Text style={{ fontSize: 12, color }}>{`/${formatMinimalPercent(target)}`}</Text>
        </>
      )}
      {hasBoth && review && (
        <>
          <Text style={{ color }}>{first}</Text>
          <Text style={{ fontSize: 14 }}>{` → ${formatMinimalPercent(target)}`}</Text>
        </>
      )}
    </Typography>
  )
}
