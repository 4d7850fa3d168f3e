import type { IconName, IconSize, PictureViewProps } from '@/theme'
import { getIcon, iconStyles, PictureView, useTheme } from '@/theme'

type IconProps<Size extends IconSize> = Omit<PictureViewProps, 'source'> & {
  size: Size
  /** A name that exists at this size; an empty one keeps the space free. */
  source: IconName<Size> | ''
}

export const Icon = <Size extends IconSize>({ size, source, style, ...rest }: IconProps<Size>) => {
  const { theme } = useTheme()
  return (
    <PictureView {...rest} source={getIcon(size, source, theme)} style={[iconStyles[`size${size}`], style]} />
  )
}
