import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { HeaderProps } from '@/components'
import { Header } from '@/components'
import { transitionListeners } from './transitionListeners'

interface Route<Params> {
  /** A function, so that a screen's code loads when it is first opened. */
  getComponent: () => ComponentType<{ route: { key: string; name: never; params: Params } }>
  /** Without one the screen has no header, or draws its own. */
  header?: HeaderProps
  options?: NativeStackNavigationOptions
}

/** Every route of a navigator with its screen. */
export type RouteTable<Routes> = { [Name in keyof Routes]: Route<Routes[Name]> }

/** The screens of a table, for the navigator that holds them. */
export const getScreens = <Routes,>(table: RouteTable<Routes>) =>
  Object.entries<Route<never>>(table as never).map(([name, { getComponent, header, options }]) => ({
    key: name,
    name,
    getComponent: getComponent as () => ComponentType,
    options: {
      ...(header ? { header: () => <Header {...header} /> } : { headerShown: false }),
      ...options,
    },
  }))

/** A stack of the screens in the table; the first one is shown first. */
export const createStackNavigator = <Routes,>(table: RouteTable<Routes>) => {
  const Stack = createNativeStackNavigator()
  const screens = getScreens(table)
  return () => (
    <Stack.Navigator screenListeners={transitionListeners}>
      {screens.map(({ key, ...screen }) => (
        <Stack.Screen key={key} {...screen} />
      ))}
    </Stack.Navigator>
  )
}
