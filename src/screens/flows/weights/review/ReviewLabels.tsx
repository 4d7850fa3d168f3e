/*
 * Captions the weights: a new portfolio has one figure, "Target"; otherwise the current target, in
 * the minor colour, comes before the new one.
 */
import { Text } from 'react-native'
import { Typography, useTheme } from '@/theme'

/** Says what the weights below are. */
export const ReviewLabels = ({ isNewPortfolio }: { isNewPortfolio: boolean }) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  return (
    <Typography size={14} lineHeight="small" align="right">
      {isNewPortfolio ? (
        'Target'
      ) : (
        <>
          <Text style={{ color }}>Current target</Text>
          {' → New target'}
        </>
      )}
    </Typography>
  )
}
