import { LoginScreen, WelcomeScreen } from '@/screens/flows'
import type { AuthRoutes } from '@/services'
import type { RouteTable } from './createStackNavigator'
import { createStackNavigator } from './createStackNavigator'
import { DebugMenuNavigator } from './DebugMenuNavigator'

const routes: RouteTable<AuthRoutes> = {
  WelcomeScreen: { getComponent: () => WelcomeScreen },
  LoginScreen: { getComponent: () => LoginScreen, header: { title: 'Login', hasBackButton: true } },
  DebugMenuNavigator: { getComponent: () => DebugMenuNavigator },
}

/** For whoever is signed out, or still has to pass the second step of the login. */
export const AuthNavigator = createStackNavigator(routes)
