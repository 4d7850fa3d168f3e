import {
  AllocationWeightsScreen,
  ApproveCancellationScreen,
  AutoInvestOffScreen,
  BuySellScreen,
  DIYPortfolioReviewScreen,
  DIYPortfolioUpdatedScreen,
  OrdersPlacedScreen,
  RestrictionScreen,
  ReviewOrderScreen,
  SuccessCancellationScreen,
  SupportScreen,
  TradingWarningScreen,
} from '@/screens/flows'
import type { TunnelsRoutes } from '@/services'
import type { RouteTable } from './createStackNavigator'
import { createStackNavigator } from './createStackNavigator'

const header = { hasBackButton: true }

const routes: RouteTable<TunnelsRoutes> = {
  BuySellScreen: { getComponent: () => BuySellScreen, header },
  ReviewOrderScreen: { getComponent: () => ReviewOrderScreen, header },
  RestrictionScreen: { getComponent: () => RestrictionScreen, header },
  AutoInvestOffScreen: { getComponent: () => AutoInvestOffScreen, options: { gestureEnabled: false } },
  OrdersPlacedScreen: { getComponent: () => OrdersPlacedScreen },
  TradingWarningScreen: { getComponent: () => TradingWarningScreen },
  ApproveCancellationScreen: { getComponent: () => ApproveCancellationScreen },
  SuccessCancellationScreen: {
    getComponent: () => SuccessCancellationScreen,
    options: { gestureEnabled: false },
  },
  SupportScreen: { getComponent: () => SupportScreen, header },
  AllocationWeightsScreen: { getComponent: () => AllocationWeightsScreen },
  DIYPortfolioReviewScreen: { getComponent: () => DIYPortfolioReviewScreen },
  DIYPortfolioUpdatedScreen: {
    getComponent: () => DIYPortfolioUpdatedScreen,
    options: { gestureEnabled: false },
  },
}

/** The steps of the guided journeys. */
export const TunnelsNavigator = createStackNavigator(routes)
