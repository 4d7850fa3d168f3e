import { useIsFocused } from '@react-navigation/native'
import { getBackgroundStatus } from '@/store'
import { useAppSelector } from '../io/useAppSelector'

/** Whether the client has this screen before them: the navigation knows nothing of their leaving the app. */
export const useIsShown = () => {
  const isFocused = useIsFocused()
  const isAway = useAppSelector(getBackgroundStatus)
  return isFocused && !isAway
}
