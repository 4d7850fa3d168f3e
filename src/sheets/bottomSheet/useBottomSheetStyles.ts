import { StyleSheet } from 'react-native'
import type { Theme } from '@/theme'
import { useStyleSheet } from '@/theme'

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
