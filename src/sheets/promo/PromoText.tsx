import type { TypographyProps } from '@/theme'
import { Typography, useTheme } from '@/theme'

/** A text on a coloured sheet. */
export const PromoText = ({ style, ...rest }: TypographyProps) => {
  const { contentOnColorWhite } = useTheme().theme.colors
  return <Typography size={14} {...rest} style={[{ color: contentOnColorWhite }, style]} />
}

export const PromoTitle = (props: TypographyProps) => (
  <PromoText
    accessibilityRole="header"
    size={36}
    weight="semibold"
    lineHeight="small"
    align="center"
    {...props}
  />
)
