import type { RouteGroup } from '@/services'
import { ApproveCancellationScreen } from './placed/ApproveCancellationScreen'
import { OrdersPlacedScreen } from './placed/OrdersPlacedScreen'
import { SuccessCancellationScreen } from './placed/SuccessCancellationScreen'
import { TradingWarningScreen } from './placed/TradingWarningScreen'

/** The placed orders and their cancellation. */
export const ShowOrderGroup = {
  OrdersPlacedScreen: { getComponent: () => OrdersPlacedScreen, needs: ['pendingOrders', 'securities'] },
  TradingWarningScreen: { getComponent: () => TradingWarningScreen },
  ApproveCancellationScreen: { getComponent: () => ApproveCancellationScreen, needs: ['pendingOrders'] },
  SuccessCancellationScreen: { getComponent: () => SuccessCancellationScreen, isOneWay: true },
} satisfies RouteGroup<'Tunnels'>
