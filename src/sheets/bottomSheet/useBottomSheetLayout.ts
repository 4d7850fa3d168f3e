import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'

export type SheetLayout = {
  /** A share of the screen, for content that scrolls by itself, or as high as the content is. */
  height: `${number}%` | 'CONTENT_HEIGHT'
  /** Between the safe area and the top of a sheet that could reach it. */
  marginTop?: number
}

const defaultMarginTop = Metrics.margin * 5

export const useBottomSheetLayout = ({ height, marginTop = defaultMarginTop }: SheetLayout) => {
  const { top } = useSafeAreaInsets()
  const enableDynamicSizing = height === 'CONTENT_HEIGHT'
  return {
    enableDynamicSizing,
    topInset: enableDynamicSizing || height === '100%' ? top + marginTop : top,
    snapPoints: enableDynamicSizing ? undefined : [height],
  }
}
