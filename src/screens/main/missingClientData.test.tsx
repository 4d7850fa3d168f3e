import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ClientActions, createStore, getLastRefreshTime } from '@/store'
import { aClient, withStore } from '@/testing'
import { TotalBalance } from './dashboard/balance/TotalBalance'
import { LoginSettingsScreen } from './settings/login/LoginSettingsScreen'

test.each([
  ['Total balance', TotalBalance, ClientActions.setClientStats({ stats: { current_balance: '0.00' } })],
  ['2-factor authentication', LoginSettingsScreen, ClientActions.setClient({ client: aClient() })],
])('"%s" is not told before it has been loaded', async (title, Block, answer) => {
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  render(<Block />, { wrapper: withStore(store) })
  expect(screen.queryByText(title)).toBeNull()

  fireEvent.press(screen.getByText('Try again'))
  await waitFor(() => expect(getLastRefreshTime(store.getState())).toBeTruthy())
  act(() => void store.dispatch(answer))
  expect(screen.getByText(title)).toBeTruthy()
  expect(screen.queryByText('Try again')).toBeNull()
})
