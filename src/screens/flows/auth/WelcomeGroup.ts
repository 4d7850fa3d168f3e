/*
 * Lists the signed-out screens for the Auth navigator, with a header for those reached from
 * another screen. Each component sits behind a getter, so it is read when the getter is called.
 */
import type { RouteGroup } from '@/services'
import { ForgotPasswordScreen } from './forgotPassword/ForgotPasswordScreen'
import { LoginScreen } from './login/LoginScreen'
import { WelcomeScreen } from './welcome/WelcomeScreen'

/** The ways in for whoever is signed out. */
export const WelcomeGroup = {
  WelcomeScreen: { getComponent: () => WelcomeScreen },
  LoginScreen: { getComponent: () => LoginScreen, header: { title: 'Login', hasBackButton: true } },
  ForgotPasswordScreen: {
    getComponent: () => ForgotPasswordScreen,
    header: { title: 'Forgot password', hasBackButton: true },
  },
} satisfies RouteGroup<'Auth'>
