import type { PropsWithChildren } from 'react'
import type { AppStore } from '@/store'
import { withStore } from './withStore'

const Nothing = () => null

/**
 * As `withStore`, for a hook or a part that knows the screen it stands in. Two empty pages lie below that screen, so
 * that a test sees if it goes back twice, and `push('Entities', …)` covers it with another.
 */
export const withScreen = (store: AppStore, params?: object) => {
  const { NavigationContainer } =
    jest.requireActual<typeof import('@react-navigation/native')>('@react-navigation/native')
  const { createNativeStackNavigator } = jest.requireActual<typeof import('@react-navigation/native-stack')>(
    '@react-navigation/native-stack',
  )
  const { navigationRef } = jest.requireActual<typeof import('@/services')>('@/services')

  const Store = withStore(store)
  const Stack = createNativeStackNavigator()
  const routes = [{ name: 'Main' }, { name: 'Entities' }, { name: 'Tunnels', params }]
  return ({ children }: PropsWithChildren) => (
    <Store>
      <NavigationContainer ref={navigationRef} initialState={{ routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Main" component={Nothing} />
          <Stack.Screen name="Tunnels">{() => children}</Stack.Screen>
          <Stack.Screen name="Entities" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Store>
  )
}
