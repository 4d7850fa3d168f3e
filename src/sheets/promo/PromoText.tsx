/*
 * Sets text in the theme's white for coloured sheets: PromoText for ordinary text, PromoTitle for
 * the heading. The caller's props follow the defaults and can replace them, and the caller's style
 * comes last, so it can change even the colour.
 */
import type { TypographyProps } from '@/theme'
import { Typography, useTheme } from '@/theme'
import { SheetTitle } from '../../ui/SheetTitle'

/** A text on a coloured sheet. */
export const PromoText = ({ style, ...rest }: TypographyProps) => {
  const { contentOnColorWhite } = useTheme().theme.colors
  return <Typography size={14} {...rest} style={[{ color: contentOnColorWhite }, style]} />
}

export const PromoTitle = ({ style, ...rest }: TypographyProps) => {
  const { contentOnColorWhite } = useTheme().theme.colors
  return (
    <SheetTitle
      accessibilityRole="header"
      size={36}
      weight="semibold"
      lineHeight="small"
      align="center"
      {...rest}
      style={[{ color: contentOnColorWhite }, style]}
    />
  )
}
