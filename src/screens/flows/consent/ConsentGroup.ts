import type { RouteGroup } from '@/services'
import { MarketingNotificationsScreen } from './MarketingNotificationsScreen'
import { PushNotificationsScreen } from './PushNotificationsScreen'

/** Asks whether Brimvale may send offers, and whether the phone may show its pushes. */
export const ConsentGroup = {
  MarketingNotificationsScreen: { getComponent: () => MarketingNotificationsScreen },
  PushNotificationsScreen: { getComponent: () => PushNotificationsScreen },
} satisfies RouteGroup<'Tunnels'>
