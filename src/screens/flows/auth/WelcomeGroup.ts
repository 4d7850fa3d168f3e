import type { RouteGroup } from '@/services'
import { LoginScreen } from './login/LoginScreen'
import { WelcomeScreen } from './welcome/WelcomeScreen'

/** The ways in for whoever is signed out. */
export const WelcomeGroup = {
  WelcomeScreen: { getComponent: () => WelcomeScreen },
  LoginScreen: { getComponent: () => LoginScreen, header: { title: 'Login', hasBackButton: true } },
} satisfies RouteGroup<'Auth'>
