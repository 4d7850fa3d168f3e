import type { TypographyProps } from '@/theme'
import { SheetTitle } from './SheetTitle'

/** The title of a sheet, of a message or of a part of a page. */
export const Heading = (props: TypographyProps) => (
  <SheetTitle accessibilityRole="header" size={24} weight="semibold" lineHeight="small" {...props} />
)
