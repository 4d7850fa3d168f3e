import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

/** Two lines at most fit the bar; letters that the client enlarged make it higher. */
export const HeaderTitle = (props: TypographyProps) => (
  <Typography
    accessibilityRole="header"
    size={18}
    weight="semibold"
    lineHeight="small"
    numberOfLines={2}
    {...props}
  />
)
