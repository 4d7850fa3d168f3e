import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useAppSelector } from '@/hooks'
import { RequiredScreen } from '@/modals'
import type { RootRoutes } from '@/services'
import type { RootState } from '@/store'
import { is2FASetupNeeded, isFullyAuthorized } from '@/store'
import { AuthNavigator } from './AuthNavigator'
import type { RouteTable } from './createStackNavigator'
import { getScreens } from './createStackNavigator'
import { DebugMenuNavigator } from './DebugMenuNavigator'
import { EntitiesNavigator } from './EntitiesNavigator'
import { MainNavigator } from './MainNavigator'
import { TunnelsNavigator } from './TunnelsNavigator'
import { transitionListeners } from './transitionListeners'
import { useFlows } from './useFlows'

const signedOutRoutes: RouteTable<Pick<RootRoutes, 'Auth'>> = {
  Auth: { getComponent: () => AuthNavigator },
}

const setupRoutes: RouteTable<Pick<RootRoutes, 'RequiredScreen'>> = {
  RequiredScreen: { getComponent: () => RequiredScreen },
}

const signedInRoutes: RouteTable<Omit<RootRoutes, 'Auth' | 'RequiredScreen'>> = {
  Main: { getComponent: () => MainNavigator },
  Tunnels: { getComponent: () => TunnelsNavigator },
  Entities: { getComponent: () => EntitiesNavigator },
  DebugMenuNavigator: { getComponent: () => DebugMenuNavigator },
}

const signedOut = getScreens(signedOutRoutes)
const setup = getScreens(setupRoutes)
const signedIn = getScreens(signedInRoutes)

/** The routes that the client's scope allows. A required set-up comes before all else. */
const getAllowed = (state: RootState) => {
  if (is2FASetupNeeded(state)) return setup
  return isFullyAuthorized(state) ? signedIn : signedOut
}

const Stack = createNativeStackNavigator()

export const RootNavigator = () => {
  useFlows()
  const allowed = useAppSelector(getAllowed)
  return (
    <Stack.Navigator screenListeners={transitionListeners}>
      {allowed.map(({ key, ...screen }) => (
        <Stack.Screen key={key} {...screen} />
      ))}
    </Stack.Navigator>
  )
}
