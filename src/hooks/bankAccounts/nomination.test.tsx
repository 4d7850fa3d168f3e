import { act, renderHook } from '@testing-library/react-native'
import { BankAccountsApi } from '@/api'
import { BankAccountActions, getNominatedAccount } from '@/store'
import { later, setUpApp, withStore } from '@/testing'
import { useBankAccount } from './useBankAccount'

const app = setUpApp()

beforeEach(async () => {
  await app.reset()
  await app.logIn('milo')
})

const path = '/bank-accounts/'
const mistyped = { sort_code: '12-34-56', account_number: '11111111' }
const corrected = { sort_code: '12-34-56', account_number: '22222222' }

const nominate = (numbers: typeof mistyped) => {
  const { result } = renderHook(useBankAccount, { wrapper: withStore(app.store) })
  return act(() => result.current.makeBankAccount(numbers))
}
const getHeld = async () => (await BankAccountsApi.getBankAccounts()).data
const loseAnswer = (carryOut: boolean) =>
  app.addRule({ method: 'POST', path, status: 502, body: {}, carryOut })
const failLoads = (times: number) => app.addRule({ method: 'GET', path, times, status: 500, body: {} })

test('the account is stored although the lists cannot be reloaded', async () => {
  await failLoads(2)
  expect((await nominate(mistyped)).error).toBeUndefined()
  expect(getNominatedAccount(app.store.getState())).toMatchObject(mistyped)
})

test('the account stays as it was sent though both lists are those from before', async () => {
  for (const numbers of [mistyped, corrected]) {
    await app.addRule({ method: 'GET', path, status: 200, body: await getHeld(), times: 2 })
    await nominate(numbers)
    expect(getNominatedAccount(app.store.getState())).toMatchObject(numbers)
  }
  expect(await getHeld()).toMatchObject([corrected])
})

test('the account isn’t left to the next client when its own signs out during the reload', async () => {
  const { getBankAccounts } = BankAccountsApi
  jest.spyOn(BankAccountsApi, 'getBankAccounts').mockImplementationOnce(async () => {
    await app.signOut()
    return getBankAccounts()
  })
  await nominate(mistyped)
  expect(getNominatedAccount(app.store.getState())).toBeNull()
})

test('an account that got a new id with its new numbers is listed once', async () => {
  await nominate(mistyped)
  const [held] = (await getHeld()) ?? []
  const renewed = { ...held, ...corrected, id: 999 }
  await app.addRule({ method: 'PATCH', path: '/bank-accounts/**', status: 200, body: renewed })
  await app.addRule({ method: 'GET', path, status: 200, body: [renewed], times: 2 })
  const { result } = renderHook(useBankAccount, { wrapper: withStore(app.store) })
  await act(() => result.current.makeBankAccount(corrected, held!.id))
  expect(app.store.getState().bankAccount.items).toEqual([renewed])
})

test('after a lost answer, a look that finds the account goes on', async () => {
  await loseAnswer(true)
  expect((await nominate(mistyped)).result).toMatchObject(mistyped)
  expect(await getHeld()).toHaveLength(1)
})

describe('an answer that doesn’t name the account', () => {
  const leaveOut = (method: string) =>
    app.addRule({ method, path: '/bank-accounts/**', status: 200, body: {}, carryOut: true })

  test('leaves it to the list, and to the next press when that fails', async () => {
    await leaveOut('POST')
    await failLoads(2)
    expect((await nominate(mistyped)).error?.meta?.isUnsettled).toBe(true)
    expect((await nominate(mistyped)).result).toMatchObject(mistyped)
    expect(await getHeld()).toHaveLength(1)
  })

  test('is waited for when the list names it a moment later', async () => {
    await leaveOut('POST')
    await app.addRule({ method: 'GET', path, status: 200, body: [], times: 2 })
    expect((await nominate(mistyped)).result).toMatchObject(mistyped)
  })

  test('leaves new numbers as they were sent, and unverified, until the list comes', async () => {
    await nominate(mistyped)
    const { id } = getNominatedAccount(app.store.getState())!
    app.store.dispatch(BankAccountActions.approveBankAccount({ accountId: id }))
    await leaveOut('PATCH')
    await failLoads(2)
    expect((await nominate(corrected)).error).toBeUndefined()
    expect(getNominatedAccount(app.store.getState())).toMatchObject({
      ...corrected,
      state: 'AWAITING_APPROVAL',
    })
  })
})

test.each([
  ['got through', true],
  ['never arrived', false],
])('corrected numbers are the only account when the first try %s unseen', async (_, carryOut) => {
  await loseAnswer(carryOut)
  await failLoads(1)
  expect((await nominate(mistyped)).error?.meta?.isUnsettled).toBe(true)
  expect((await later(10, () => nominate(corrected))).error).toBeUndefined()
  expect(await getHeld()).toMatchObject([{ ...corrected, is_nominated: true }])
})

test('withdrawals go to the typed numbers although the store knew of no earlier account', async () => {
  await BankAccountsApi.createBankAccount(mistyped)
  await nominate(corrected)
  expect((await getHeld())?.find(({ is_nominated }) => is_nominated)).toMatchObject(corrected)
})
