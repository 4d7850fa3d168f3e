/*
 * Gives the debug menu a route map of its own and nests it as one navigator among the
 * `AuthRoutes`.
 */
import type { NavigatorScreenParams } from '@react-navigation/native'

declare module '../routes' {
  interface DebugMenuRoutes {
    DebugMenuScreen: undefined
    ChangeUrlScreen: undefined
    LocalFeaturesScreen: undefined
    ComponentsCanvasScreen: undefined
  }

  interface AuthRoutes {
    DebugMenuNavigator: NavigatorScreenParams<DebugMenuRoutes> | undefined
  }
}
