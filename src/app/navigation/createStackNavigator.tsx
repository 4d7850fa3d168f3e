import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import { Header } from '@/components'
import type { Route, RouteTable } from '@/services'
import { withScreenBoundary } from '../failures/ScreenBoundary'
import { transitionListeners } from './transitionListeners'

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
    <Stack.Navigator screenLayout={withScreenBoundary} screenListeners={transitionListeners}>
      {screens.map(({ key, ...screen }) => (
        <Stack.Screen key={key} {...screen} />
      ))}
    </Stack.Navigator>
  )
}
