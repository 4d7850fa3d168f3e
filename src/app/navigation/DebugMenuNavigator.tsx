import { DebugMenuGroup } from '@/screens/main'
import type { DebugMenuRoutes } from '@/services'
import { createStackNavigator } from './createStackNavigator'

/** The menu for developers and testers, before and after the login. */
export const DebugMenuNavigator = createStackNavigator<DebugMenuRoutes>(DebugMenuGroup)
