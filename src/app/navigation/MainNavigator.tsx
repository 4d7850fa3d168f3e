/*
 * Builds the bottom tabs and opens them on the dashboard, to which a step back from another tab
 * also leads. withScreenBoundary wraps the screen of each tab, and TabBar draws the bar from the
 * navigator's props.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { Header } from '@/components'
import { DashboardScreen, ETFRangeScreen, MoreScreen } from '@/screens/main'
import type { TabRoutes } from '@/services'
import { TabBar } from '@/ui'
import { withScreenBoundary } from '../failures/ScreenBoundary'

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and its tabs would lose their state.
 */
const Tabs = createBottomTabNavigator<TabRoutes>()

/** The main tabs. */
export const MainNavigator = () => (
  <Tabs.Navigator
    screenLayout={withScreenBoundary}
    initialRouteName="DashboardScreen"
    backBehavior="initialRoute"
    screenOptions={{ headerShown: false }}
    tabBar={(props) => <TabBar {...props} />}
  >
    <Tabs.Screen
      name="ETFRangeScreen"
      getComponent={() => ETFRangeScreen}
      options={{
        tabBarLabel: 'ETFRange',
        tabBarAccessibilityLabel: 'ETF range',
        tabBarButtonTestID: 'etf-range',
      }}
    />
    <Tabs.Screen
      name="DashboardScreen"
      getComponent={() => DashboardScreen}
      options={{
        tabBarLabel: 'Dashboard',
        tabBarAccessibilityLabel: 'Dashboard',
        tabBarButtonTestID: 'dashboard',
      }}
    />
    <Tabs.Screen
      name="MoreScreen"
      getComponent={() => MoreScreen}
      options={{
        tabBarLabel: 'Menu',
        tabBarAccessibilityLabel: 'Menu',
        tabBarButtonTestID: 'menu',
        headerShown: true,
        // Needs headerShown above, since screenOptions hides the header by default.
        header: () => <Header title="More" />,
      }}
    />
  </Tabs.Navigator>
)
