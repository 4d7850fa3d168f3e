import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType, ReactElement } from 'react'
import { Header } from '@/components'
import type { Route, RouteTable } from '@/services'
import { KnownScreen } from '../failures/KnownScreen'
import { ScreenBoundary } from '../failures/ScreenBoundary'
import { transitionListeners } from './transitionListeners'

interface ScreenLayoutArgs {
  children: ReactElement
  route: { params?: object }
}

/** The screens of a table, for the navigator that holds them. */
export const getScreens = <Routes,>(table: RouteTable<Routes>) =>
  Object.entries<Route<never>>(table as never).map(
    ([name, { getComponent, header, options, needs = [], isOneWay = false }]) => ({
      key: name,
      name,
      getComponent: getComponent as () => ComponentType,
      layout: ({ children, route: { params } }: ScreenLayoutArgs) => (
        <ScreenBoundary isOneWay={isOneWay}>
          <KnownScreen needs={needs} params={params} hasHeader={Boolean(header)} isOneWay={isOneWay}>
            {children}
          </KnownScreen>
        </ScreenBoundary>
      ),
      options: {
        // Only from the edge: since iOS 26 a drag that misses a slider's thumb would lead back, too.
        fullScreenGestureEnabled: false,
        ...(isOneWay && { gestureEnabled: false }),
        ...(header ? { header: () => <Header {...header} /> } : { headerShown: false }),
        ...options,
      },
    }),
  )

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
