/*
 * Checks what the client reads when the phone's biometric check fails, with the service replaced
 * so that each case gets its own error.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Alert } from '@/device'
import { BiometricAuthService } from '@/services'
import { createStore } from '@/store'
import { withStore } from '@/testing'
import { useBiometricSetup } from './useBiometricSetup'

test.each([
  ['lockout', 'Too many attempts!'],
  ['not_available', 'Face authentication is turned off'],
  ['user_cancel', undefined],
])('after "%s" the client who wants to enable it reads: %s', async (error, title) => {
  const { store } = await createStore()
  jest
    .spyOn(BiometricAuthService, 'getBiometric')
    .mockReturnValue({ type: 'FACE', label: 'Face authentication' })
  jest.spyOn(BiometricAuthService, 'authenticate').mockResolvedValue({ success: false, error })
  const ask = jest.spyOn(Alert, 'alert').mockImplementation()
  const { result } = renderHook(useBiometricSetup, { wrapper: withStore(store) })
  await act(() => result.current.handleUseBiometric())
  // Comparing the whole list of titles also proves that there is no second alert, and for a check
  // the client cancelled, none at all.
  expect(ask.mock.calls.map(([text]) => text)).toEqual(title ? [title] : [])
  ask.mockRestore()
})
