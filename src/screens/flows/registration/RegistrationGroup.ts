import type { RouteGroup } from '@/services'
import { ApprovedClientScreen } from './outcome/ApprovedClientScreen'
import { InitialScreen } from './outcome/InitialScreen'
import { NotApprovedClientScreen } from './outcome/NotApprovedClientScreen'
import { RegistrationScreen } from './wizard/RegistrationScreen'

/** What the platform must know of a client before they may invest. */
export const RegistrationGroup = {
  InitialScreen: { getComponent: () => InitialScreen },
  // A swipe turns its pages.
  RegistrationScreen: { getComponent: () => RegistrationScreen, options: { gestureEnabled: false } },
  ApprovedClientScreen: { getComponent: () => ApprovedClientScreen },
  NotApprovedClientScreen: { getComponent: () => NotApprovedClientScreen },
} satisfies RouteGroup<'Tunnels'>
