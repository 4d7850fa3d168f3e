import type { RouteGroup } from '@/services'
import { DisableThirdPartyNotificationScreen } from './thirdParty/DisableThirdPartyNotificationScreen'
import { ThirdPartyNotificationScreen } from './thirdParty/ThirdPartyNotificationScreen'

/** Reporting trades to a third party. Both screens draw their own headers. */
export const NotificationsGroup = {
  ThirdPartyNotificationScreen: { getComponent: () => ThirdPartyNotificationScreen, needs: ['client'] },
  DisableThirdPartyNotificationScreen: {
    getComponent: () => DisableThirdPartyNotificationScreen,
    needs: ['client'],
  },
} satisfies RouteGroup<'Entities'>
