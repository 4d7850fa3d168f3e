import { renderHook } from '@testing-library/react-native'
import { api, authApi, HintApi, TokenService } from '@/api'
import { getEndpoints } from '@/services'
import type { StartedApp } from '@/testing'
import { startApp, withStore } from '@/testing'
import { useBaseURL } from './useBaseURL'

let app: StartedApp
beforeAll(async () => {
  app = await startApp()
})
afterAll(() => app.stop())

test('a developer points the app at another platform and back', async () => {
  await TokenService.login('anna@example.com', 'Password123')
  await HintApi.fetchHints()
  await app.takeRequests()
  const { result } = renderHook(useBaseURL, { wrapper: withStore(app.store) })

  const other = 'http://127.0.0.1:9/api'
  await result.current.setBaseURL(other)
  expect((await app.takeRequests()).map(({ path }) => path)).toEqual(['/oauth/revoke-token/'])
  const { app: settings, auth } = app.store.getState()
  expect([settings.baseURL, auth.scope]).toEqual([other, ''])
  expect([api.getBaseURL(), authApi.getBaseURL()]).toEqual([other, other])

  await result.current.resetBaseURL()
  const own = getEndpoints().brimvale.baseURL
  expect(app.store.getState().app.baseURL).toBeUndefined()
  expect([api.getBaseURL(), authApi.getBaseURL()]).toEqual([own, own])
})
