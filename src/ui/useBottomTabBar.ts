import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics } from '@/theme'

const { margin, tabBarHeight } = Metrics

/** Keeps the end of a page clear of the floating tab bar. */
export const useBottomTabBar = () => {
  const { bottom } = useSafeAreaInsets()
  return { paddingBottom: tabBarHeight + (bottom || margin) + margin }
}
