import type { RouteGroup } from '@/services'
import { RequiredScreen } from './RequiredScreen'

/** All that the root stack holds while two-factor set-up is required. */
export const EnablingTwoFactorGroup = {
  RequiredScreen: { getComponent: () => RequiredScreen },
} satisfies RouteGroup<'Root'>
