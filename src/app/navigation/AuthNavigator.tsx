import * as screens from '@/screens/flows'
import type { AuthRoutes, RouteTable } from '@/services'
import { createStackNavigator } from './createStackNavigator'
import { DebugMenuNavigator } from './DebugMenuNavigator'
import { joinGroups } from './joinGroups'

const routes: RouteTable<AuthRoutes> = joinGroups(
  // The stack opens with the first screen of the first group.
  screens.WelcomeGroup,
  screens.SignUpGroup,
  screens.TwoFactorAuthGroup,
  { DebugMenuNavigator: { getComponent: () => DebugMenuNavigator } },
)

/** For whoever is signed out, or still has to pass the second step of the login. */
export const AuthNavigator = createStackNavigator(routes)
