import type { ParamsArgument, TunnelsRoutes } from '@/services'
import type { AppStore } from '@/store'
import { watchReports } from './watchReports'
import { withScreen } from './withScreen'

/**
 * Opens a journey's screen in its navigator, as the app does, and waits until what the screen needs is loaded.
 * Returns the events that the screen reports.
 */
export const renderScreen = async <Name extends keyof TunnelsRoutes & string>(
  store: AppStore,
  name: Name,
  ...[params]: ParamsArgument<TunnelsRoutes[Name]>
) => {
  // Loaded here: most tests draw no screen.
  const library = jest.requireActual<typeof import('@testing-library/react-native')>(
    '@testing-library/react-native',
  )
  const { TunnelsNavigator } = jest.requireActual<typeof import('../app/navigation/TunnelsNavigator')>(
    '../app/navigation/TunnelsNavigator',
  )
  const reports = watchReports(store)
  library.render(<TunnelsNavigator />, { wrapper: withScreen(store, { screen: name, params }) })
  // Read only after `render`, which sets it.
  const { screen } = library
  const isLoading = () => screen.queryByTestId('load-failure') && !screen.queryByText('Try again')
  await library.waitFor(() => expect(isLoading()).toBeFalsy())
  return reports
}
