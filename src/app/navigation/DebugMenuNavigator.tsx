import { ChangeUrlScreen, ComponentsCanvasScreen, DebugMenuScreen, LocalFeaturesScreen } from '@/screens/main'
import type { DebugMenuRoutes } from '@/services'
import type { RouteTable } from './createStackNavigator'
import { createStackNavigator } from './createStackNavigator'

const routes: RouteTable<DebugMenuRoutes> = {
  DebugMenuScreen: { getComponent: () => DebugMenuScreen },
  ChangeUrlScreen: {
    getComponent: () => ChangeUrlScreen,
    header: { title: 'Change API endpoint', hasBackButton: true },
  },
  LocalFeaturesScreen: {
    getComponent: () => LocalFeaturesScreen,
    header: { title: 'Local features', hasBackButton: true },
  },
  ComponentsCanvasScreen: {
    getComponent: () => ComponentsCanvasScreen,
    header: { title: 'Components canvas', hasBackButton: true },
  },
}

/** The menu for developers and testers, before and after the login. */
export const DebugMenuNavigator = createStackNavigator(routes)
