import type { RouteGroup } from '@/services'
import { MarketingNotificationsScreen } from './MarketingNotificationsScreen'
import { PushNotificationsScreen } from './PushNotificationsScreen'

/** May we send offers, and may the phone show our pushes? */
export const ConsentGroup = {
  MarketingNotificationsScreen: { getComponent: () => MarketingNotificationsScreen },
  PushNotificationsScreen: { getComponent: () => PushNotificationsScreen },
} satisfies RouteGroup<'Tunnels'>
