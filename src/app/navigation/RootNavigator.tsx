/*
 * Decides which screens exist at the root from the client's state in the store. Three lists are
 * built as the module loads, getAllowed picks one, and the component draws a screen for each
 * entry. A change of state thus swaps the screens by itself: routes missing from the new list
 * leave the stack, and if none remains it opens with the list's first entry.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useAppSelector } from '@/hooks'
import { EnablingTwoFactorGroup, ModalsGroup } from '@/modals'
import type { RootRoutes, RouteTable } from '@/services'
import type { RootState } from '@/store'
import { is2FASetupNeeded, isFullyAuthorized } from '@/store'
import { AuthNavigator } from './AuthNavigator'
import { getScreens } from './createStackNavigator'
import { DebugMenuNavigator } from './DebugMenuNavigator'
import { EntitiesNavigator } from './EntitiesNavigator'
import { joinGroups } from './joinGroups'
import { MainNavigator } from './MainNavigator'
import { TunnelsNavigator } from './TunnelsNavigator'
import { transitionListeners } from './transitionListeners'
import { useFlows } from './useFlows'

const signedOutRoutes: RouteTable<Pick<RootRoutes, 'Auth'>> = {
  Auth: { getComponent: () => AuthNavigator },
}

/**
 * Taken from the group's keys, so that a set-up screen added there is left out of the signed-in
 * table's type as well.
 */
type SetupRoute = keyof typeof EnablingTwoFactorGroup

const signedInRoutes: RouteTable<Omit<RootRoutes, 'Auth' | SetupRoute>> = joinGroups(
  // The stacks come first; the groups after them lie on the root stack itself.
  {
    Main: { getComponent: () => MainNavigator },
    Tunnels: { getComponent: () => TunnelsNavigator },
    Entities: { getComponent: () => EntitiesNavigator },
    DebugMenuNavigator: { getComponent: () => DebugMenuNavigator },
  },
  ModalsGroup,
)

/**
 * Built once and not inside getAllowed: a selector that returned a new array each time would make
 * the navigator render again after every change in the store.
 */
const signedOut = getScreens(signedOutRoutes)
const setup = getScreens<Pick<RootRoutes, SetupRoute>>(EnablingTwoFactorGroup)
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
