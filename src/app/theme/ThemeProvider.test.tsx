import { act, render, screen } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import type { AppStore } from '@/store'
import { createStore, signOut } from '@/store'
import type { ThemeChoice } from '@/theme'
import { useTheme } from '@/theme'
import { ThemeProvider } from './ThemeProvider'

const noDisk = { readAll: async () => ({}), write: async () => {} }

let choose: (choice: ThemeChoice) => void = () => {}

const setDevice = (look: string | null) => {
  const query = { matches: look === 'dark', addEventListener: () => {}, removeEventListener: () => {} }
  Object.assign(globalThis, { matchMedia: look ? () => query : undefined })
}

const Look = () => {
  const { theme, setTheme } = useTheme()
  choose = setTheme
  return <Text>{theme.isDark ? 'dark' : 'light'}</Text>
}

const draw = (store: AppStore, content = <Look />) =>
  render(
    <Provider store={store}>
      <ThemeProvider>{content}</ThemeProvider>
    </Provider>,
  )

it.each<[ThemeChoice, string | null, string]>([
  ['system', 'dark', 'dark'],
  ['system', 'light', 'light'],
  ['system', null, 'light'],
  ['light', 'dark', 'light'],
  ['dark', 'light', 'dark'],
])('with the choice "%s" on a device that is %s is %s', async (choice, device, look) => {
  setDevice(device)
  const { store } = await createStore(noDisk)
  draw(store)
  act(() => choose(choice))
  expect(screen.getByText(look)).toBeOnTheScreen()
  expect(store.getState().app.appTheme).toBe(choice)
  act(() => {
    store.dispatch(signOut())
  })
  expect(screen.getByText(device === 'dark' ? 'dark' : 'light')).toBeOnTheScreen()
})

const Dusk = () => {
  useLayoutEffect(() => setDevice('dark'), [])
  return <Look />
}

it('follows a device that turns dark while the app is first drawn', async () => {
  setDevice('light')
  const { store } = await createStore(noDisk)
  draw(store, <Dusk />)
  expect(screen.getByText('dark')).toBeOnTheScreen()
})
