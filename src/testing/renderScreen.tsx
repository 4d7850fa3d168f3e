import type { ParamsArgument, TunnelsRoutes } from '@/services'
import type { AppStore } from '@/store'
import { withStore } from './withStore'

/**
 * Opens a journey's screen where the app holds it, with what stands around it there. No journey runs, so what the
 * screen reports leads nowhere: the answer lists it, oldest first.
 */
export const renderScreen = <Name extends keyof TunnelsRoutes & string>(
  store: AppStore,
  name: Name,
  ...[params]: ParamsArgument<TunnelsRoutes[Name]>
) => {
  // Loaded here: most tests draw no screen.
  const { render } = jest.requireActual<typeof import('@testing-library/react-native')>(
    '@testing-library/react-native',
  )
  const { NavigationContainer } =
    jest.requireActual<typeof import('@react-navigation/native')>('@react-navigation/native')
  const { navigationRef } = jest.requireActual<typeof import('@/services')>('@/services')
  const { TunnelsNavigator } = jest.requireActual<typeof import('../app/navigation/TunnelsNavigator')>(
    '../app/navigation/TunnelsNavigator',
  )

  const reports: string[] = []
  const getFlow = () => store.getState().navigation.flow
  let known = getFlow()
  store.subscribe(() => {
    const flow = getFlow()
    if (flow !== known && flow.event) reports.push(flow.event)
    known = flow
  })
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name, params }] }}>
      <TunnelsNavigator />
    </NavigationContainer>,
    { wrapper: withStore(store) },
  )
  return reports
}
