/*
 * Draws the hook in StrictMode, which runs effects twice on mounting, and changes a mocked focus
 * between drawings to count its calls.
 */
import { renderHook } from '@testing-library/react-native'
import { StrictMode } from 'react'
import { useOnFocus } from './useOnFocus'

let mockIsFocused = true
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }))

test('double effects send one e-mail; coming back sends another', () => {
  const send = jest.fn()
  const { rerender } = renderHook(() => useOnFocus(send), { wrapper: StrictMode })
  expect(send).toHaveBeenCalledTimes(1)
  // The first true changes nothing, false forgets the visit, and the last true acts again.
  for (const isFocused of [true, false, true]) {
    mockIsFocused = isFocused
    rerender(undefined)
  }
  expect(send).toHaveBeenCalledTimes(2)
})
