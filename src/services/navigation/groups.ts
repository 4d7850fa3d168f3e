import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { HeaderProps } from '@/components'
import type { NeedOf } from '@/store'
import type { NavigatorName, NestedRoutes } from './routes'

export interface Route<Params> {
  /** A function, so that a screen's code loads when it is first opened. */
  getComponent: () => ComponentType<{ route: { key: string; name: never; params: Params } }>
  /** Without one the screen has no header, or draws its own. */
  header?: HeaderProps
  options?: NativeStackNavigationOptions
  /** What must have loaded before the screen is drawn. Until then a loading state shows, or a button to try again. */
  needs?: readonly NeedOf<Params>[]
  /**
   * For a journey's screen behind which something is done that must not be done again, such as a payment. Neither the
   * screen nor what stands in its place, while it loads or after it has broken, leads back there.
   */
  isOneWay?: boolean
}

/** Every route of a navigator with its screen. */
export type RouteTable<Routes> = { [Name in keyof Routes]: Route<Routes[Name]> }

/** The routes that one family gives a navigator. A group `satisfies` it, so that it keeps its own names. */
export type RouteGroup<In extends NavigatorName> = Partial<RouteTable<NestedRoutes[In]>>
