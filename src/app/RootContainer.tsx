/*
 * Starts the app and draws it once its store is there. `RootView` is mounted at once and stays
 * empty until `start` resolves; its result then goes as props to `StartedApp`, which wraps the
 * providers around either `DevPage`, if there is one, or the app itself.
 */
import { useEffect, useState } from 'react'
import { Provider } from 'react-redux'
import { AppContainer } from './AppContainer'
import { Background } from './Background'
import { DevPage } from './dev'
import { LoaderContainer } from './LoaderContainer'
import { NotificationContainer } from './notifications/NotificationContainer'
import { RootView } from './RootView'
import type { Started } from './start'
import { start } from './start'
import { ThemeProvider } from './theme/ThemeProvider'

const StartedApp = ({ store, flush }: Started) => (
  <Provider store={store}>
    <ThemeProvider>
      <Background>
        <LoaderContainer>
          <NotificationContainer>
            {DevPage ? <DevPage /> : <AppContainer flush={flush} />}
          </NotificationContainer>
        </LoaderContainer>
      </Background>
    </ThemeProvider>
  </Provider>
)

export const RootContainer = () => {
  const [started, setStarted] = useState<Started>()
  // The empty dependency list keeps a redraw from calling `start` again.
  useEffect(() => {
    start().then(setStarted)
  }, [])
  return <RootView>{started && <StartedApp {...started} />}</RootView>
}
