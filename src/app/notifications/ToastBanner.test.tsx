/*
 * Shows a message, lets it slide away, and checks that the banner, which stays mounted, loses its
 * text on a lock, doesn't regain it on the unlock, and loses the next one on a logout.
 */
import { act, render, screen } from '@testing-library/react-native'
import { NotificationService, StoreService } from '@/services'
import { AppActions, AuthActions, createStore, NetworkActions } from '@/store'
import { withStore } from '@/testing'
import { NotificationContainer } from './NotificationContainer'

test('a message that has gone can’t be read out under the lock, after it, or after a logout', async () => {
  jest.useFakeTimers()
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  store.dispatch(NetworkActions.setDataLoaded(true))
  render(<NotificationContainer>{null}</NotificationContainer>, { wrapper: withStore(store) })
  const message = '"Holiday" is hidden'
  const show = () => {
    act(() => NotificationService.showSuccess(message))
    expect(screen.getByText(message)).toBeTruthy()
  }

  show()
  // Ten seconds outlast the toast: the banner keeps its text as long as the message is visible.
  act(() => jest.advanceTimersByTime(10_000))
  for (const action of [AppActions.lock(), AppActions.unlock()]) {
    act(() => void store.dispatch(action))
    expect(screen.queryByText(message)).toBeNull()
  }
  // A new message lifts the earlier wipe, so the logout has a text to remove.
  show()
  act(() => jest.advanceTimersByTime(10_000))
  act(() => {
    StoreService.setStore(store)
    StoreService.reset()
  })
  expect(screen.queryByText(message)).toBeNull()
})
