import type { TypographyProps } from '@/theme'
import { Typography, useTheme } from '@/theme'

/** A note under figures: where they come from, and what they don't promise. */
export const SmallPrint = ({ style, ...rest }: TypographyProps) => {
  const { contentOnBackgroundMinor } = useTheme().theme.colors
  return <Typography size={12} {...rest} style={[{ color: contentOnBackgroundMinor }, style]} />
}
