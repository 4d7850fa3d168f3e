import { act, renderHook, waitFor } from '@testing-library/react-native'
import { setUpApp, withStore } from '@/testing'
import { useBankAccountsStatus } from './useBankAccountsStatus'
import { useNominatedAccount } from './useNominatedAccount'

const app = setUpApp()

test.each<[string, () => ReturnType<typeof useBankAccountsStatus>, Record<string, string>?]>([
  ['the nominated account', useNominatedAccount, undefined],
  ['the linked accounts', () => useBankAccountsStatus({ needsLinks: true }), { isTrueLayer: '1' }],
])('a screen that lacks %s asks again, and knows a failure from none', async (_, useHook, query) => {
  await app.reset()
  await app.logIn()
  await app.addRule({ path: '/bank-accounts/', query, status: 500, body: {} })
  const { result } = renderHook(useHook, { wrapper: withStore(app.store) })
  expect(result.current.status).toBe('loading')
  await waitFor(() => expect(result.current.status).toBe('failed'))
  await act(() => result.current.retry())
  expect(result.current.status).toBe('answered')
})
