import type { ViewStyle } from 'react-native'
import { Platform, StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'

// A browser scrolls even hidden overflow to show a focused input: the sheet would stay pushed up. The package hides it
// by `overflow`, which gives way to these two only where neither comes from a style sheet.
const clip = { overflowX: 'clip', overflowY: 'clip' } as ViewStyle

export const container = Platform.OS === 'web' ? clip : undefined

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
