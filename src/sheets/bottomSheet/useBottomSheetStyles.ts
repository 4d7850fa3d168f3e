import type { ViewStyle } from 'react-native'
import { Platform, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'

// A browser scrolls even hidden overflow to show a focused input: the sheet would stay pushed up.
const clip = { overflowX: 'clip !important', overflowY: 'clip !important' } as ViewStyle

export const { container } = StyleSheet.create({ container: Platform.OS === 'web' ? clip : {} })

const styleSheetCreator = ({ colors }: Theme) => ({
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.bottomSheetOverlay },
  default: {
    background: { backgroundColor: colors.background },
    handle: { backgroundColor: colors.contentOnBackgroundAdditional },
  },
  color: {
    background: { backgroundColor: colors.backgroundBlue },
    handle: { backgroundColor: colors.contentOnColorWhite },
  },
})

export const useBottomSheetStyles = () => useStyleSheet(styleSheetCreator)
