import type { TypographyProps } from '@/theme'
import { SheetTitle } from '../../ui/SheetTitle'

/** Two lines at most fit the bar; letters that the client enlarged make it higher. */
export const HeaderTitle = (props: TypographyProps) => (
  <SheetTitle
    accessibilityRole="header"
    size={18}
    weight="semibold"
    lineHeight="small"
    numberOfLines={2}
    {...props}
  />
)
