import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Path, Svg } from 'react-native-svg'
import { Metrics, useTheme } from '@/theme'

export interface OverlayProps {
  /** Around the frame, the camera's picture is only dimmed, but a photo is hidden. */
  isCamera?: boolean
}

const { margin, headerHeight, window } = Metrics

/** The room between the header and the frame. */
export const OverlayMetrics = { topOffset: margin * 4 }

interface Frame {
  width: number
  height: number
  /** Of its corners. */
  radiusX?: number
  radiusY?: number
}

const getOutline = (top: number, { width, height, radiusX = 10, radiusY = 10 }: Frame) => {
  const corner = (x: number, y: number) => `a${radiusX},${radiusY} 0 0 1 ${x * radiusX},${y * radiusY}`
  const across = width - radiusX * 2
  const down = height - radiusY * 2
  const start = `M${(window.width - across) / 2},${top}`
  return `${start}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
}

/** Reaches beyond the window: a browser's may have grown since it was measured. */
const everything = `M0,0H${window.width * 2}V${window.height * 2}H0z`

/** Tints the whole screen but for a frame below the header. */
const Overlay = ({ isCamera = false, ...frame }: OverlayProps & Frame) => {
  const { colors } = useTheme().theme
  const top = useSafeAreaInsets().top + headerHeight + OverlayMetrics.topOffset
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Path
        d={everything + getOutline(top, frame)}
        fillRule="evenodd"
        fill={isCamera ? colors.contentOnBackgroundMinor : colors.contentOnColor}
      />
    </Svg>
  )
}

export const DrivingLicenceOverlay = (props: OverlayProps) => (
  <Overlay {...props} width={window.width - margin} height={window.height * 0.32} />
)

export const PassportOverlay = (props: OverlayProps) => (
  <Overlay {...props} width={window.width - margin * 3} height={window.height * 0.36} />
)

const oval = { radiusX: window.width / 2 - margin * 3, radiusY: window.height / 4.2 }

export const SelfieOverlay = (props: OverlayProps) => (
  <Overlay {...props} {...oval} width={oval.radiusX * 2} height={oval.radiusY * 2} />
)
