import type { PicturePath, PictureViewProps } from '@/theme'
import { getPicture, PictureView, useTheme } from '@/theme'

type PictureProps = Omit<PictureViewProps, 'source'> & { source: PicturePath }

/** A picture of the app by its path, in the current look. */
export const Picture = ({ source, ...rest }: PictureProps) => {
  const { theme } = useTheme()
  return <PictureView {...rest} source={getPicture(source, theme)} />
}
