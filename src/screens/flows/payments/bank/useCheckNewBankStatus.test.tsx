/*
 * Runs the hook in an app with a rule-driven server, where the link of request 1 has succeeded.
 * The cases differ in how often the account requests fail, and check when the client may leave the
 * screen.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { getParameters, getTrueLayerAccounts, learn } from '@/store'
import { setUpApp, watchReports, withScreen } from '@/testing'
import { useCheckNewBankStatus } from './useCheckNewBankStatus'

const mockOpenAddFunds = jest.fn()

// The real module is the prototype, so all hooks but this one stay real. The mock function is read
// only when the hook is called, by which time it has been assigned.
jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), {
    usePortfolioMoney: { value: () => ({ openAddFunds: mockOpenAddFunds }) },
  }),
)

const app = setUpApp()

const patience = { timeout: 20_000 }
const getLinked = () => getTrueLayerAccounts(app.store.getState())

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  await app.addRule({ path: '/open-banking/data/1/', status: 200, body: { state: 'SUCCESS' } })
})

const draw = () =>
  renderHook(() => useCheckNewBankStatus({ id: 1, portfolioId: 12 }), { wrapper: withScreen(app.store) })

/** The bank is linked, and the next calls for the accounts fail: each reload makes two of them. */
const returnFromBank = async (failures: number) => {
  // The reload before the outcome uses up two failures. With three, the last one is left for the
  // first press.
  await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 500, body: {}, times: failures })
  const { result } = draw()
  await waitFor(() => expect(result.current.outcome).toBe('SUCCESS'), patience)
  // The outcome shows although the accounts didn't load.
  expect(getLinked()).toEqual([])
  return result.current
}

test('an app that knows the accounts loads them anew before it goes on, since they lack the new one', async () => {
  await app.addRule({ path: '/bank-accounts/', query: { isTrueLayer: '1' }, status: 200, body: [] })
  await app.store.dispatch(learn(['linkedBankAccounts']))
  expect(getLinked()).toEqual([])
  const reports = watchReports(app.store)
  // Keeps the accounts as they were at the first store change after a report. Reading them at the
  // end would also pass if they came too late.
  let linked: ReturnType<typeof getLinked> | undefined
  const stop = app.store.subscribe(() => {
    if (reports.length > 0) linked ??= getLinked()
  })
  draw()
  await waitFor(() => expect(reports).toEqual(['details']), patience)
  expect(linked).not.toEqual([])
  stop()
})

test('after a failed reload the ways to pay open only with the linked accounts', async () => {
  const { redirectToAddFunds } = await returnFromBank(3)
  await act(redirectToAddFunds)
  expect(mockOpenAddFunds).not.toHaveBeenCalled()

  // No failure is left, so the same handler now loads the accounts and opens the ways to pay.
  await act(redirectToAddFunds)
  expect(mockOpenAddFunds.mock.calls).toEqual([[12]])
  expect(getLinked()).not.toEqual([])
})

test('after a failed reload "Skip" leaves at once, and the accounts follow', async () => {
  const { redirectToContinue } = await returnFromBank(2)
  const reports = watchReports(app.store)
  act(redirectToContinue)
  // Checked without waiting: the report must go out in the press itself.
  expect(reports).toEqual(['next'])
  expect(getParameters(app.store.getState())).toEqual({ portfolioId: 12 })
  await waitFor(() => expect(getLinked()).not.toEqual([]), patience)
})
