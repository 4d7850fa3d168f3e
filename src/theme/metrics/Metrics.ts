import { Dimensions, Platform } from 'react-native'

/** In a browser the app is drawn in a frame as wide as a large phone, whatever the window's width. */
const MAX_FRAME_WIDTH = 430

const { width, height } = Dimensions.get('window')

const window = {
  width: Platform.OS === 'web' ? Math.min(width, MAX_FRAME_WIDTH) : width,
  height,
}

const headerHeight = 56

/** Lengths that all screens share. Measured once at the start: they don't follow a rotation. */
export const Metrics = {
  grid: 4,
  margin: 16,
  content: 288,
  /** The app's own frame: as wide as a phone also in a wide browser window. */
  window,
  legacyHeaderHeight: 44,
  headerHeight,
  tabBarHeight: 48,
  footerHeight: 52,
  isSmallDevice: window.width <= 320,
  keyboard: {
    behavior: undefined,
    /** Without the status bar, whose height `Layout` takes from the safe area. */
    verticalOffset: headerHeight,
  },
}
