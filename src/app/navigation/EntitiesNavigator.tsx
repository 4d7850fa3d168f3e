import { PortfolioScreen, SecuritySliceScreen } from '@/screens/main'
import type { EntitiesRoutes } from '@/services'
import type { RouteTable } from './createStackNavigator'
import { createStackNavigator } from './createStackNavigator'

const routes: RouteTable<EntitiesRoutes> = {
  PortfolioScreen: { getComponent: () => PortfolioScreen },
  SecuritySliceScreen: { getComponent: () => SecuritySliceScreen },
}

/** The detail screens that open over the tabs. */
export const EntitiesNavigator = createStackNavigator(routes)
