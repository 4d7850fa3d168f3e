import { useNavigation } from '@react-navigation/native'
import { goBack, leaveTunnels } from '@/services'

/**
 * Gives a function that leaves a screen which can't be shown; undefined on a tab, where the client can choose another
 * one. From a screen without a way back it leaves the journey.
 */
export const useWayOut = (isOneWay: boolean) => {
  const navigation = useNavigation()
  if (isOneWay) return leaveTunnels
  if (navigation.getState()?.type === 'stack' && navigation.canGoBack()) return goBack
  // A journey that is shown alone has nothing below it: the way out is to the dashboard.
  const isAlone = navigation.getParent()?.getState().routes[0]?.name === 'Tunnels'
  return isAlone ? leaveTunnels : undefined
}
