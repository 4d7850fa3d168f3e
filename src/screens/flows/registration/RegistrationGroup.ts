import type { RouteGroup } from '@/services'
import { ApprovedClientScreen } from './outcome/ApprovedClientScreen'
import { InitialScreen } from './outcome/InitialScreen'
import { NotApprovedClientScreen } from './outcome/NotApprovedClientScreen'
import { RegistrationScreen } from './wizard/RegistrationScreen'

/** What the platform must know of a client before they may invest. */
export const RegistrationGroup = {
  InitialScreen: { getComponent: () => InitialScreen, needs: ['client'] },
  RegistrationScreen: {
    getComponent: () => RegistrationScreen,
    // A swipe turns the screen's pages, so it must not lead back.
    options: { gestureEnabled: false },
    needs: ['bankAccounts', 'client', 'contacts', 'options', 'portfolios'],
  },
  ApprovedClientScreen: { getComponent: () => ApprovedClientScreen, needs: ['client'] },
  NotApprovedClientScreen: { getComponent: () => NotApprovedClientScreen },
} satisfies RouteGroup<'Tunnels'>
