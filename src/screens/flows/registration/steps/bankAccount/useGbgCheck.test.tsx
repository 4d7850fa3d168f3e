/*
 * Tests the check of the nominated account with an app store and a mocked bank accounts API. One
 * test lets the check pass, the other has it run without end; both then look at the state in which
 * the account is left in the store.
 */
import { act, renderHook } from '@testing-library/react-native'
import type { ApiResponse } from '@/api'
import { BankAccountsApi } from '@/api'
import { BankAccountActions, getNominatedAccount } from '@/store'
import { aBankAccount, setUpApp, withStore } from '@/testing'
import { useGbgCheck } from './useGbgCheck'

const app = setUpApp()
// The endless check runs on fake timers and both tests replace API methods, so each is undone
// before the next test.
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

const waiting = aBankAccount({ is_nominated: true, state: 'AWAITING_APPROVAL' })
const answer = <Body,>(data: Body) => Promise.resolve({ ok: true, status: 200, data } as ApiResponse<Body>)

test('an account that has passed its check stays approved though the list doesn’t know of it yet', async () => {
  await app.reset()
  app.store.dispatch(BankAccountActions.setBankAccounts({ accounts: [waiting] }))
  jest
    .spyOn(BankAccountsApi, 'checkBankAccountStatus')
    .mockReturnValue(answer({ status: 'complete', result: 'pass' }))
  // The list still has the account waiting, so 'APPROVED' can only come from the check itself.
  jest.spyOn(BankAccountsApi, 'getBankAccounts').mockReturnValue(answer([waiting]))
  const { result } = renderHook(useGbgCheck, { wrapper: withStore(app.store) })
  await act(() => result.current.processGbgCheck())
  expect(getNominatedAccount(app.store.getState())?.state).toBe('APPROVED')
})

// In the second case the list never answers, so the wait for the reload must end by itself.
test.each([
  [
    'finds the account approved all the same',
    () => answer([{ ...waiting, state: 'APPROVED' as const }]),
    'APPROVED',
  ],
  ['gets no answer either', () => new Promise<never>(() => {}), 'AWAITING_APPROVAL'],
])('a check that never ends is given up, and a last look %s', async (_, getAccounts, state) => {
  await app.reset()
  app.store.dispatch(BankAccountActions.setBankAccounts({ accounts: [waiting] }))
  jest.useFakeTimers()
  jest
    .spyOn(BankAccountsApi, 'checkBankAccountStatus')
    .mockReturnValue(answer({ status: 'RUNNING', result: null }))
  jest.spyOn(BankAccountsApi, 'getBankAccounts').mockImplementation(getAccounts)
  const { result } = renderHook(useGbgCheck, { wrapper: withStore(app.store) })
  const onEnd = jest.fn()

  // The promise is dropped with void, because act would otherwise wait for a check that can't end
  // before the clock is moved.
  await act(async () => void result.current.processGbgCheck().then(onEnd))
  await act(() => jest.advanceTimersByTimeAsync(59_000))
  expect(result.current.gbgStatus).toBe('checking')
  // At 59 seconds the check was still running. By 69 both its time limit and the last look must be
  // over.
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  // The verdict stays 'fail' even when the last look finds the account approved; only the store
  // shows the difference.
  expect(onEnd).toHaveBeenCalledWith('fail')
  expect(getNominatedAccount(app.store.getState())?.state).toBe(state)
})
