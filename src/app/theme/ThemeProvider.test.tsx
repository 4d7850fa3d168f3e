import { act, render, screen } from '@testing-library/react-native'
import type { ColorSchemeName } from 'react-native'
import { Text, useColorScheme } from 'react-native'
import { Provider } from 'react-redux'
import type { AppStore } from '@/store'
import { AppActions, createStore } from '@/store'
import type { ThemeChoice } from '@/theme'
import { useTheme } from '@/theme'
import { ThemeProvider } from './ThemeProvider'

const noDisk = { readAll: async () => ({}), write: async () => {} }

let choose: (choice: ThemeChoice) => void = () => {}

const Look = () => {
  const { theme, setTheme } = useTheme()
  choose = setTheme
  return <Text>{theme.isDark ? 'dark' : 'light'}</Text>
}

const draw = (store: AppStore) =>
  render(
    <Provider store={store}>
      <ThemeProvider>
        <Look />
      </ThemeProvider>
    </Provider>,
  )

it.each<[ThemeChoice, ColorSchemeName | null, string]>([
  ['system', 'dark', 'dark'],
  ['system', 'light', 'light'],
  ['system', null, 'light'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
])('with the choice "%s" on a device that is %s is %s', async (choice, device, look) => {
  jest.mocked(useColorScheme).mockReturnValue(device as ColorSchemeName)
  const { store } = await createStore(noDisk)
  draw(store)
  act(() => choose(choice))
  expect(screen.getByText(look)).toBeOnTheScreen()
  expect(store.getState().app.appTheme).toBe(choice)
  act(() => {
    store.dispatch(AppActions.reset())
  })
  expect(screen.getByText(device === 'dark' ? 'dark' : 'light')).toBeOnTheScreen()
})
