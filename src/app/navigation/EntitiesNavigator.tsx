import * as screens from '@/screens/main'
import type { EntitiesRoutes, RouteTable } from '@/services'
import { createStackNavigator } from './createStackNavigator'
import { joinGroups } from './joinGroups'

const routes: RouteTable<EntitiesRoutes> = joinGroups(
  // In any order, since whoever opens this stack names the screen.
  screens.AnalyticsGroup,
  screens.MarketplaceGroup,
  screens.MoreGroup,
  screens.PortfolioGroup,
  screens.ProfileGroup,
)

/** The detail screens that open over the tabs. */
export const EntitiesNavigator = createStackNavigator(routes)
