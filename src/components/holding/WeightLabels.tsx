/*
 * Writes "Actual" or "Actual/Target" as a legend, with the second word in the same muted colour
 * that HoldingWeight and TargetWeight give to a target.
 */
import { Text } from 'react-native'
import { Typography, useTheme } from '@/theme'

interface WeightLabelsProps {
  showTarget?: boolean
  align?: 'left' | 'right'
}

/** Says what the weights below are. */
export const WeightLabels = ({ showTarget = false, align = 'right' }: WeightLabelsProps) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  return (
    <Typography size={14} lineHeight="small" align={align}>
      Actual
      {showTarget && <Text style={{ color }}>/Target</Text>}
    </Typography>
  )
}
