import { act, renderHook, waitFor } from '@testing-library/react-native'
import { TransactionTypes, useTransactionIO } from '@/hooks'
import { goBack, NotificationService, push } from '@/services'
import { AppActions } from '@/store'
import { setUpApp, withScreen } from '@/testing'
import { usePagedList } from './usePagedList'

const app = setUpApp()
beforeEach(async () => {
  await app.reset()
  await app.logIn()
})

const open = async (query = {}) => {
  const view = renderHook(
    () => ({ ...usePagedList(TransactionTypes.Transactions, query), ...useTransactionIO() }),
    {
      wrapper: withScreen(app.store),
    },
  )
  await waitFor(() => expect(view.result.current.rows).not.toHaveLength(0))
  return view
}

test("another screen's rows are never shown, and are replaced once the focus is back", async () => {
  const { result } = await open({ portfolio_id: [12] })
  act(() => push('Entities', 'TransactionsScreen', { portfolioId: 3 }))
  await act(() => result.current.fetchTransactionsIO({ portfolio_id: [3] }))
  expect(result.current).toMatchObject({ rows: [], totalAmount: undefined })
  act(goBack)
  await waitFor(() => expect(new Set(result.current.rows.map(({ goal }) => goal))).toEqual(new Set([12])))
})

test('stored rows show at once, and stay when their reload fails', async () => {
  const first = await open()
  const { rows } = first.result.current
  first.unmount()
  await app.addRule({ path: '/transactions/', status: 500 })
  const { result } = await open()
  expect(result.current.rows).toEqual(rows)
  await act(() => app.readRequests())
  expect(result.current.rows).toEqual(rows)
})

test('rows that can’t be loaded anew as the client comes back are asked for again by themselves', async () => {
  await open()
  const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
  await app.takeRequests()
  await app.addRule({ path: '/transactions/', status: 500, times: 2 })
  for (const isAway of [true, false]) act(() => void app.store.dispatch(AppActions.setBackground(isAway)))
  const countLoads = async () =>
    (await app.readRequests()).filter(({ path }) => path === '/transactions/').length
  await waitFor(async () => expect(await countLoads()).toBe(3), { timeout: 100_000 })
  expect(showLoadError).toHaveBeenCalledTimes(1)
})

test('an end that was reached during a refresh is followed after it, once', async () => {
  const { result } = await open()
  await app.takeRequests()
  await app.addRule({ path: '/transactions/', delay: 100 })
  act(() => void result.current.loadFirstPage())
  act(() => result.current.handleLoadMore())
  await waitFor(() => expect(result.current.rows).toHaveLength(40))
  expect(await app.takeRequests()).toHaveLength(2)
})
