import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Svg } from 'react-native-svg'
import { useTheme } from '../useTheme'
import type { PictureSource } from './PictureSource'

type Side = 'left' | 'right' | 'top' | 'bottom' | 'center'

export type PictureViewProps = ComponentProps<typeof View> & {
  /** When it is absent, its space stays empty. */
  source?: PictureSource
  contentFit?: 'cover' | 'contain' | 'fill'
  contentPosition?: Side | `${Side} ${Side}`
  /** Recolours the parts of a drawing that have no colour of their own. */
  tintColor?: string
}

const getAspectRatio = (fit: PictureViewProps['contentFit'], position: string) => {
  if (fit === 'fill') return 'none'
  const x = position.includes('left') ? 'xMin' : position.includes('right') ? 'xMax' : 'xMid'
  const y = position.includes('top') ? 'YMin' : position.includes('bottom') ? 'YMax' : 'YMid'
  return `${x}${y} ${fit === 'contain' ? 'meet' : 'slice'}`
}

export const PictureView = ({
  source,
  contentFit = 'cover',
  contentPosition = 'center',
  tintColor,
  ...rest
}: PictureViewProps) => {
  const { theme } = useTheme()
  return (
    <View {...rest}>
      {source && (
        // Positioned absolutely: otherwise a browser lays out and paints every row with a picture whenever one changes.
        <Svg
          style={StyleSheet.absoluteFill}
          width="100%"
          height="100%"
          viewBox={`0 0 ${source.width} ${source.height}`}
          preserveAspectRatio={getAspectRatio(contentFit, contentPosition)}
          color={tintColor ?? source.color ?? theme.colors.contentOnBackground}
        >
          {source.drawing}
        </Svg>
      )}
    </View>
  )
}
