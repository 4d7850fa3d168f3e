import * as device from '@/device'
import { AppSyncService, NotificationService } from '@/services'
import { AppActions, AuthActions, isLockDue } from '@/store'
import type { StartedApp } from '@/testing'
import { startApp } from '@/testing'
import { logout } from '../auth/useAuthIO'
import { pickFile } from './pickFile'
import { uploadPhoto } from './uploadPhoto'

jest.mock('../../device/photo', () => ({ getResizedPhotoUri: jest.fn() }))

const resize = jest.mocked(device.getResizedPhotoUri)

let app: StartedApp
beforeEach(async () => {
  app = await startApp()
})
afterEach(async () => {
  await app.stop()
  jest.restoreAllMocks()
})

test.each([
  ['a choice', async () => 'file:///a.pdf', 'file:///a.pdf', []],
  ['a cancellation', async () => undefined, undefined, []],
  ['a failure', () => Promise.reject(new Error('gone')), undefined, [['Unable to load selected document']]],
])('three minutes in a picker never lock: %s', async (_, end, picked, toasts) => {
  const { store } = app
  store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' }))
  const showError = jest.spyOn(NotificationService, 'showError')
  store.dispatch(AppActions.trackLastActivityTime())
  jest.spyOn(device.pickers, 'pickPdf').mockImplementation(() => {
    const later = Date.now() + 180_000
    jest.spyOn(Date, 'now').mockReturnValue(later)
    expect([isLockDue(store.getState()), AppSyncService.isSystemAlertRequest()]).toEqual([true, true])
    return end()
  })
  expect(await pickFile('pdf')).toBe(picked)
  expect(isLockDue(store.getState())).toBe(false)
  expect(showError.mock.calls).toEqual(toasts)
})

test('who leaves the app while a picked document is on its way has left it', async () => {
  const isPicking: boolean[] = []
  jest.spyOn(device.pickers, 'pickPdf').mockResolvedValue('content://drive/document/7')
  jest.spyOn(device.pickers, 'fetchPdf').mockImplementation(async () => {
    const later = Date.now() + 2000
    jest.spyOn(Date, 'now').mockReturnValue(later)
    isPicking.push(AppSyncService.isSystemAlertRequest())
    return 'file:///a.pdf'
  })
  expect(await pickFile('pdf')).toBe('file:///a.pdf')
  expect(isPicking).toEqual([false])
})

test('a photo that cannot be resized is a failed upload', async () => {
  const showError = jest.spyOn(NotificationService, 'showError')
  const send = jest.fn()
  resize.mockRejectedValue(new Error('no picture'))
  expect((await uploadPhoto('file:///a.heic', send)).error).toBeDefined()
  expect(showError).toHaveBeenCalledWith('Something went wrong')
  expect(send).not.toHaveBeenCalled()
})

test('a sign-out takes the kept photos with it, and one that is being resized never leaves', async () => {
  const address = await device.keptPhotos.keep('data:image/jpeg;base64,AAAA')
  expect(await device.keptPhotos.load(address)).toBe('data:image/jpeg;base64,AAAA')
  const send = jest.fn()
  resize.mockImplementation(() => logout().then(() => 'file:///small.jpg'))
  await uploadPhoto('file:///a.jpg', send)
  expect(send).not.toHaveBeenCalled()
  expect(await device.keptPhotos.load(address)).toBeUndefined()
})
