import { renderHook } from '@testing-library/react-native'
import { AppSyncService } from '@/services'
import type { StartedApp } from '@/testing'
import { startApp, withStore } from '@/testing'
import { useAppActivation } from './useAppActivation'

let app: StartedApp
beforeAll(async () => {
  app = await startApp()
})
afterAll(() => app.stop())

const draw = () => renderHook(() => useAppActivation(), { wrapper: withStore(app.store) }).result.current

test('the app covers itself when the client leaves, and has new data when they are back', async () => {
  const { activate, blur } = draw()
  blur()
  expect(app.store.getState().app.isBackground).toBe(true)
  activate({ activationType: 'hot' })
  await new Promise((resolve) => setTimeout(resolve))
  const { isBackground, lastRefreshTime } = app.store.getState().app
  expect([isBackground, typeof lastRefreshTime]).toEqual([false, 'number'])
})

test("the phone's own dialogs are no leaving", () => {
  const { activate, blur } = draw()
  AppSyncService.setSystemAlertRequest(true)
  const before = app.store.getState()
  blur()
  activate({ activationType: 'hot' })
  expect(app.store.getState()).toBe(before)
  AppSyncService.initialize()
})

test('a dialog that was asked for while the client was away leaves no cover behind', () => {
  const { activate, blur } = draw()
  blur()
  AppSyncService.setSystemAlertRequest(true)
  activate({ activationType: 'hot' })
  expect(app.store.getState().app.isBackground).toBe(false)
  AppSyncService.initialize()
})
