/*
 * Maps route names to their screens, header options and the data they need. Components are
 * returned from functions, so each is looked up only when its route asks for it. `satisfies`
 * checks the table against `RouteGroup` and still keeps the exact keys.
 */
import type { RouteGroup } from '@/services'
import { AutoInvestOffScreen } from './autoInvestOff/AutoInvestOffScreen'
import { BuySellScreen } from './buySell/BuySellScreen'
import { RestrictionScreen } from './restriction/RestrictionScreen'
import { ReviewOrderScreen } from './review/ReviewOrderScreen'

/** Buying, selling and rebalancing. */
export const CreateOrderGroup = {
  BuySellScreen: {
    getComponent: () => BuySellScreen,
    header: { hasBackButton: true },
    needs: ['holdings', 'portfolios', 'securities'],
  },
  ReviewOrderScreen: {
    getComponent: () => ReviewOrderScreen,
    header: { hasBackButton: true },
    needs: ['securities'],
  },
  RestrictionScreen: { getComponent: () => RestrictionScreen, header: { hasBackButton: true } },
  AutoInvestOffScreen: { getComponent: () => AutoInvestOffScreen, isOneWay: true },
} satisfies RouteGroup<'Tunnels'>
