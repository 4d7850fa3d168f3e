/*
 * Points the app at another address and back, and checks the store and both API clients after each
 * move.
 */
import { renderHook } from '@testing-library/react-native'
import { api, authApi, HintApi } from '@/api'
import { getEndpoints } from '@/services'
import { setUpApp, withStore } from '@/testing'
import { useBaseURL } from './useBaseURL'

const app = setUpApp()

test('a developer points the app at another platform and back', async () => {
  await app.logIn()
  await HintApi.fetchHints()
  await app.takeRequests()
  const { result } = renderHook(useBaseURL, { wrapper: withStore(app.store) })

  const other = 'http://127.0.0.1:9/api'
  await result.current.setBaseURL(other)
  // The token is revoked at the old platform: this request would be missing from its log if the
  // clients were moved before the sign-out.
  expect((await app.takeRequests()).map(({ path }) => path)).toEqual(['/oauth/revoke-token/'])
  const { app: settings, auth } = app.store.getState()
  expect([settings.baseURL, auth.scope]).toEqual([other, ''])
  expect([api.getBaseURL(), authApi.getBaseURL()]).toEqual([other, other])

  await result.current.resetBaseURL()
  const own = getEndpoints().brimvale.baseURL
  // The store keeps just the override, so going back clears it, while the clients receive the
  // platform's own address.
  expect(app.store.getState().app.baseURL).toBeUndefined()
  expect([api.getBaseURL(), authApi.getBaseURL()]).toEqual([own, own])
})
