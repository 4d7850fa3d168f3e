/*
 * Checks the wording of the biometric prompt, and when AppSyncService counts it as a dialog of the
 * phone. The biometric functions are replaced by answers the tests choose, and the clock is moved
 * by hand, since the flag depends on the time.
 */
import { Platform } from 'react-native'
import type { BiometricKind } from '@/device'
import { biometrics } from '@/device'
import { AppSyncService } from './AppSyncService'
import { BiometricAuthService } from './BiometricAuthService'

const startWith = async (kinds: BiometricKind[], isEnrolled = true) => {
  jest.spyOn(biometrics, 'getKinds').mockResolvedValue(kinds)
  jest.spyOn(biometrics, 'isEnrolled').mockResolvedValue(isEnrolled)
  // Has to follow the two mocks, because the service reads the kinds and the enrolment here and
  // keeps them.
  await BiometricAuthService.initialize()
}

beforeEach(() => {
  // Fakes Date.now as well, by which AppSyncService measures the second.
  jest.useFakeTimers()
  // The flag is static and would outlast a test.
  AppSyncService.initialize()
})

// With both kinds the type is FINGERPRINT, hence "Touch". With nobody enrolled there is no label,
// yet the prompt is still opened, with the same verb.
test.each<[string, BiometricKind[], boolean, string | undefined, string]>([
  ['face and finger', ['FACE', 'FINGERPRINT'], true, 'Fingerprint/Face authentication', 'Touch'],
  ['a face', ['FACE'], true, 'Face authentication', 'Face'],
  ['a finger', ['FINGERPRINT'], true, 'Fingerprint', 'Touch'],
  ['nobody enrolled', ['FACE'], false, undefined, 'Touch'],
])('%s', async (_name, kinds, isEnrolled, label, verb) => {
  await startWith(kinds, isEnrolled)
  const prompt = jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true })

  expect(BiometricAuthService.getBiometric()?.label).toBe(label)
  expect(await BiometricAuthService.authenticate()).toEqual({ success: true })
  expect(prompt).toHaveBeenCalledWith({
    message: `${verb} to unlock the app`,
    cancelLabel: 'Cancel',
    fallbackLabel: '',
  })
})

test('the phone shows a dialog from the prompt until a second after its end, also when it fails', async () => {
  let fail: (error: Error) => void = () => {}
  jest.spyOn(biometrics, 'authenticate').mockReturnValue(
    new Promise((_, reject) => {
      fail = reject
    }),
  )
  // Not awaited, so that the flag can be checked while the prompt is open.
  const answer = BiometricAuthService.authenticate()
  expect(AppSyncService.isSystemAlertRequest()).toBe(true)
  fail(new Error('broken sensor'))
  await expect(answer).rejects.toThrow('broken sensor')

  // The end sets the limit to 1000 ms ahead: after 999 ms one is left and the flag holds, after
  // one more none is left.
  jest.advanceTimersByTime(999)
  expect(AppSyncService.isSystemAlertRequest()).toBe(true)
  jest.advanceTimersByTime(1)
  expect(AppSyncService.isSystemAlertRequest()).toBe(false)
})

test('Android’s prompt is no dialog that sends the app to the background', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  // Never settles, so the check below happens with the prompt still open.
  jest.spyOn(biometrics, 'authenticate').mockReturnValue(new Promise(() => {}))
  BiometricAuthService.authenticate()
  expect(AppSyncService.isSystemAlertRequest()).toBe(false)
})

test('a second dialog keeps the first one from lowering the flag', () => {
  AppSyncService.setSystemAlertRequest(true)
  AppSyncService.setSystemAlertRequest(false)
  jest.advanceTimersByTime(500)
  // At 500 ms this replaces the limit of 1000 ms by infinity, so the first dialog's end no longer
  // counts.
  AppSyncService.setSystemAlertRequest(true)
  jest.advanceTimersByTime(5000)
  expect(AppSyncService.isSystemAlertRequest()).toBe(true)
})
