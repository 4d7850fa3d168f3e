import { useEffect, useState } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { AppContainer } from './AppContainer'
import { DevPage } from './dev'
import { LoaderContainer } from './LoaderContainer'
import { NotificationContainer } from './notifications/NotificationContainer'
import { RootView } from './RootView'
import type { Started } from './start'
import { start } from './start'
import { ThemeProvider } from './theme/ThemeProvider'

export const RootContainer = () => {
  const [started, setStarted] = useState<Started>()
  useEffect(() => {
    start().then(setStarted)
  }, [])
  if (!started) return null
  return (
    <Provider store={started.store}>
      <ThemeProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <RootView>
            <LoaderContainer>
              <NotificationContainer>
                {DevPage ? <DevPage /> : <AppContainer flush={started.flush} />}
              </NotificationContainer>
            </LoaderContainer>
          </RootView>
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  )
}
