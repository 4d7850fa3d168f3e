import { LoginScreen, WelcomeScreen } from '@/screens/flows'
import type { AuthRoutes } from '@/services'
import type { RouteTable } from './createStackNavigator'
import { createStackNavigator } from './createStackNavigator'

const routes: RouteTable<AuthRoutes, 'DebugMenuNavigator'> = {
  WelcomeScreen: { getComponent: () => WelcomeScreen },
  LoginScreen: { getComponent: () => LoginScreen, header: { title: 'Login', hasBackButton: true } },
}

/** For whoever is signed out, or still has to pass the second step of the login. */
export const AuthNavigator = createStackNavigator(routes)
