/*
 * Checks that a password answer arriving late counts only while the password page is still shown.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { LockedLogout } from './LockedLogout'

test.each([
  ['lets the client choose another passcode', false, 1],
  ['does nothing once the client has cancelled', true, 0],
])('the right password, told late, %s', async (_, isCancelled, calls) => {
  let answer = (_scope: string) => {}
  const identify = jest.spyOn(TokenService, 'identify').mockReset()
  // The promise stays open until the test calls `answer`, which leaves time to cancel in between.
  identify.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  const onPassword = jest.fn()
  render(<LockedLogout onPassword={onPassword} onCancel={jest.fn()} />, { wrapper: withStore(store) })
  fireEvent.changeText(screen.getByLabelText('Password'), 'Password123')
  fireEvent.press(screen.getByText('Confirm'))
  await waitFor(() => expect(identify).toHaveBeenCalled())
  // Cancelling replaces the password page with the warning. The unmount clears `isShown`, so the
  // answer below must not reach `onPassword`.
  if (isCancelled) fireEvent.press(screen.getByText('Cancel'))
  await act(async () => answer('fully_authorised'))
  expect(onPassword).toHaveBeenCalledTimes(calls)
})
