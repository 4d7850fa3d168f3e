import type { RouteGroup } from '@/services'
import { AutoInvestOffScreen } from './autoInvestOff/AutoInvestOffScreen'
import { BuySellScreen } from './buySell/BuySellScreen'
import { RestrictionScreen } from './restriction/RestrictionScreen'
import { ReviewOrderScreen } from './review/ReviewOrderScreen'

/** Buying, selling and rebalancing. */
export const CreateOrderGroup = {
  BuySellScreen: { getComponent: () => BuySellScreen, header: { hasBackButton: true } },
  ReviewOrderScreen: { getComponent: () => ReviewOrderScreen, header: { hasBackButton: true } },
  RestrictionScreen: { getComponent: () => RestrictionScreen, header: { hasBackButton: true } },
  AutoInvestOffScreen: { getComponent: () => AutoInvestOffScreen, options: { gestureEnabled: false } },
} satisfies RouteGroup<'Tunnels'>
