import { createContext, use } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'

/** How high the footer of the sheet around is; 0 outside a sheet, without a footer, and until it has been measured. */
export const SheetFooterContext = createContext(0)

/** The room under a sheet's footer, and what its content leaves free for the footer: one button, unless it is inside. */
export const useBottomSheetFooter = () => {
  const { bottom } = useSafeAreaInsets()
  const footerBottomInset = bottom + Metrics.margin
  const footerHeight = use(SheetFooterContext) || footerBottomInset + Metrics.footerHeight
  return { footerBottomInset, contentMarginBottom: footerHeight + Metrics.margin }
}
