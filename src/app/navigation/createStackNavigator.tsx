import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType, ReactElement } from 'react'
import { Header } from '@/components'
import type { Route, RouteTable } from '@/services'
import { KnownScreen } from '../failures/KnownScreen'
import { withScreenBoundary } from '../failures/ScreenBoundary'
import { transitionListeners } from './transitionListeners'

interface ScreenLayoutArgs {
  children: ReactElement
  route: { params?: object }
}

/** The screens of a table, for the navigator that holds them. */
export const getScreens = <Routes,>(table: RouteTable<Routes>) =>
  Object.entries<Route<never>>(table as never).map(([name, { getComponent, header, options, needs }]) => ({
    key: name,
    name,
    getComponent: getComponent as () => ComponentType,
    layout:
      needs &&
      (({ children, route }: ScreenLayoutArgs) =>
        withScreenBoundary({
          children: (
            <KnownScreen needs={needs} params={route.params} hasHeader={Boolean(header)}>
              {children}
            </KnownScreen>
          ),
        })),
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
