import { useNavigation } from '@react-navigation/native'
import { goBack, leaveTunnels } from '@/services'

/** Out of a screen that can't be shown; undefined on a tab, whose neighbours are the way. */
export const useWayOut = () => {
  const navigation = useNavigation()
  if (navigation.getState()?.type === 'stack' && navigation.canGoBack()) return goBack
  // A journey that is shown alone has nothing below it: the way out is to the dashboard.
  const isAlone = navigation.getParent()?.getState().routes[0]?.name === 'Tunnels'
  return isAlone ? leaveTunnels : undefined
}
