import type { RouteGroup } from '@/services'
import { ChoosePasswordScreen } from './choosePassword/ChoosePasswordScreen'
import { ClientTypeScreen } from './clientType/ClientTypeScreen'
import { CreateAccountScreen } from './createAccount/CreateAccountScreen'

/** A visitor opens an account. */
export const SignUpGroup = {
  ClientTypeScreen: { getComponent: () => ClientTypeScreen },
  CreateAccountScreen: { getComponent: () => CreateAccountScreen, header: { hasBackButton: true } },
  ChoosePasswordScreen: {
    getComponent: () => ChoosePasswordScreen,
    header: { hasBackButton: true },
    // The client agrees to a version of the privacy policy.
    needs: ['options'],
  },
} satisfies RouteGroup<'Auth'>
