import type { RouteGroup } from '@/services'
import { DisableThirdPartyNotificationScreen } from './thirdParty/DisableThirdPartyNotificationScreen'
import { ThirdPartyNotificationScreen } from './thirdParty/ThirdPartyNotificationScreen'

/** Reporting trades to a third party. Both screens draw their own headers. */
export const NotificationsGroup = {
  ThirdPartyNotificationScreen: { getComponent: () => ThirdPartyNotificationScreen },
  DisableThirdPartyNotificationScreen: { getComponent: () => DisableThirdPartyNotificationScreen },
} satisfies RouteGroup<'Entities'>
