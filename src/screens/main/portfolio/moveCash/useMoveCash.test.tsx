/*
 * Follows moves into a pension when the balance changes after the client has seen the warning.
 * Each test opens the warning with a typed amount, changes the balance on the server, presses on,
 * and compares the sums that were sent. The rule behind them: less than was agreed to may go
 * without a new tick, more may not.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useController } from 'react-hook-form'
import { usePortfolioIO } from '@/hooks'
import { DictionaryActions } from '@/store'
import { setUpApp, watchRequests, withScreen } from '@/testing'
import { useMoveCash } from './useMoveCash'

const app = setUpApp()
const finishRequests = watchRequests()

const pension = 24

beforeEach(async () => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(DictionaryActions.setDictionary({ options: { initial_deposit_min: 100 } as never }))
})

/** The warning about pensions, with that amount typed and the box ticked. */
const openWarning = async (from: number, typed: string) => {
  const params = { currentPortfolioId: from, targetPortfolioId: pension, action: 'move_out' as const }
  // All hooks run in one component, so the typing, the loading and the move share one form and one
  // store. useController stands in for the amount field, which isn't drawn here.
  const { result } = renderHook(
    () => {
      const moving = useMoveCash(params)
      const { field: amount } = useController({ name: 'amount', control: moving.control })
      return { ...moving, ...usePortfolioIO(), type: amount.onChange }
    },
    { wrapper: withScreen(app.store) },
  )
  // The portfolios must be loaded first, as the amount is judged against their balances.
  await act(() => result.current.fetchPortfoliosIO())
  await act(async () => result.current.type(typed))
  await act(async () => result.current.handleContinue())
  expect(result.current.isVisibleSIPPTransferConfirmation).toBe(true)
  await act(async () => result.current.confirmation.onValueChange(true))
  return result
}

type Moving = Awaited<ReturnType<typeof openWarning>>

/** Presses "Continue", and waits for the loads that the app itself doesn't wait for. */
const press = ({ current }: Moving) =>
  act(async () => {
    // Taken from the latest render at the moment of the press, so a second press acts on what the
    // first has changed.
    await current.handleContinue()
    await finishRequests()
  })

/**
 * Changes the server only. The app keeps the old balance until it loads the portfolios again.
 */
const setBalance = (from: number, balance: string) =>
  app.setClient('anna@example.com', { portfolios: { [from]: { available_to_move_cash: balance } } })

/**
 * The sums are sent as numbers, so 150.10 is read back as 150.1.
 */
const takeSums = async () =>
  (await app.takeRequests())
    .filter(({ path }) => path === '/transactions/move_cash/')
    .map(({ body }) => (body as { amount: number }).amount)

// Both amounts would leave less than 100 of the 150.10, so the whole balance is asked for. The
// server has only 110.00 by then, so the first press moves nothing but brings the new balance, and
// the second sends it under the same tick.
test.each([['120'], ['150.10']])(
  'with %s typed, a whole balance that has fallen is named, and goes into the pension',
  async (typed) => {
    const result = await openWarning(25, typed)
    await setBalance(25, '110.00')
    await press(result)
    expect(result.current.wholeBalance).toBe('110.00')
    await press(result)
    expect(await takeSums()).toEqual([150.1, 110])
  },
)

// 50 of 150.10 leaves 100.10, so only 50 was agreed to. Once the balance is 140.00 the same 50
// would leave 90, so all 140 has to go, and that needs a new tick.
test('more than was agreed to goes into a pension only once the box is ticked for it', async () => {
  const result = await openWarning(25, '50')
  await setBalance(25, '140.00')
  await act(() => result.current.fetchPortfoliosIO())
  expect(result.current.wholeBalance).toBe('140.00')
  await press(result)
  expect(result.current.confirmation).toMatchObject({ value: false, isError: true })
  expect(await takeSums()).toEqual([])

  await act(async () => result.current.confirmation.onValueChange(true))
  await press(result)
  expect(await takeSums()).toEqual([140])
})

// Here the typed 2000 isn't replaced by the 1990.00 that is left. Of the two presses only the
// first sends a sum.
test('a typed sum that is no longer there leads back to the form, which says so', async () => {
  const result = await openWarning(3, '2000')
  await setBalance(3, '1990.00')
  await press(result)
  await press(result)
  expect(result.current.isVisibleSIPPTransferConfirmation).toBe(false)
  expect(await takeSums()).toEqual([2000])
})
