import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

/** The title of a sheet, of a message or of a part of a page. */
export const Heading = (props: TypographyProps) => (
  <Typography accessibilityRole="header" size={24} weight="semibold" lineHeight="small" {...props} />
)
