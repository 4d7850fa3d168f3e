import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'

/** The room under a sheet's footer, and what its content leaves free for the footer. */
export const useBottomSheetFooter = () => {
  const { bottom } = useSafeAreaInsets()
  const footerBottomInset = bottom + Metrics.margin
  return {
    footerBottomInset,
    contentMarginBottom: footerBottomInset + Metrics.footerHeight + Metrics.margin,
  }
}
