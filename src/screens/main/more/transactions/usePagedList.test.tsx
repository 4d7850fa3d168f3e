import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { Transaction } from '@/api'
import { PortfolioApi } from '@/api'
import {
  TransactionTypes,
  usePortfolioMoneyIO,
  useTransaction,
  useTransactionIO,
  useWithdrawFunds,
} from '@/hooks'
import { goBack, NotificationService, push } from '@/services'
import { AppActions, loadClient, loadPortfolios } from '@/store'
import { setUpApp, watchRequests, withScreen } from '@/testing'
import { usePagedList } from './usePagedList'

const app = setUpApp()
const settle = watchRequests()
beforeEach(async () => {
  await app.reset()
  await app.logIn()
})

type Money = ReturnType<typeof usePortfolioMoneyIO> & ReturnType<typeof useWithdrawFunds>

const open = async (query = {}) => {
  const view = renderHook(
    () => ({
      ...usePagedList(TransactionTypes.Transactions, query),
      ...useTransactionIO(),
      ...useTransaction(),
      ...usePortfolioMoneyIO(),
      ...useWithdrawFunds(),
    }),
    { wrapper: withScreen(app.store) },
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

test.each([
  ['in the app', false],
  ['by a link, before the app counts as back,', true],
])('a visit that begins %s loads once, and has what has happened since the last one', async (_, isAway) => {
  const last = await open()
  last.unmount()
  await PortfolioApi.topup(3, '77')
  await app.takeRequests()
  app.store.dispatch(AppActions.setBackground(isAway))
  const { result } = await open()
  act(() => void app.store.dispatch(AppActions.setBackground(false)))
  await waitFor(() =>
    expect(result.current.rows).toContainEqual(expect.objectContaining({ credit: '77.00' })),
  )
  await act(settle)
  expect((await app.takeRequests()).filter(({ path }) => path === '/transactions/')).toHaveLength(1)
})

describe('a list of two pages that stays open', () => {
  const minute = 60_000
  const { now } = Date
  const clock = jest.spyOn(Date, 'now')
  afterEach(async () => {
    await act(settle)
    clock.mockImplementation(now)
  })

  const openTwoPages = async () => {
    const view = await open()
    act(() => view.result.current.handleLoadMore())
    await waitFor(() => expect(view.result.current.rows).toHaveLength(40))
    await app.takeRequests()
    return view.result
  }
  const countLoads = async () =>
    (await app.readRequests()).filter(({ path }) => path === '/transactions/').length

  const leaveApp = () => void app.store.dispatch(AppActions.setBackground(true))
  const comeBack = () => void app.store.dispatch(AppActions.setBackground(false))
  const leavePage = () => push('Entities', 'ReportsScreen')

  test.each([
    ['another app', leaveApp, comeBack],
    ['another page', leavePage, goBack],
  ])('loads anew after long in %s, and not after a glance there', async (_, leave, enter) => {
    const result = await openTwoPages()
    for (const age of [14, 16]) {
      act(leave)
      clock.mockImplementation(() => now() + age * minute)
      act(enter)
      await act(settle)
    }
    await waitFor(async () => expect(await countLoads()).toBeGreaterThan(1))
    await act(settle)
    expect([await countLoads(), result.current.rows.length]).toEqual([2, 40])
  })

  test.each<[string, (money: Money) => Promise<unknown>, Partial<Transaction>]>([
    ['a transfer', ({ topupIO }) => topupIO({ portfolioId: 3, credit: '77' }), { credit: '77.00' }],
    [
      'a withdrawal',
      ({ withdrawFunds }) => withdrawFunds({ portfolioId: 3, debit: '77' }),
      { debit: '77.00' },
    ],
  ])('has %s that was announced on another page', async (_, change, row) => {
    await app.store.dispatch(loadClient())
    await app.store.dispatch(loadPortfolios())
    const result = await openTwoPages()
    act(leavePage)
    await act(() => change(result.current))
    act(goBack)
    await waitFor(() => expect(result.current.rows).toContainEqual(expect.objectContaining(row)))
  })

  test('lacks a transfer that was taken back on another page, and loads the shown pages once', async () => {
    const result = await openTwoPages()
    const findAnnounced = () => result.current.rows.find(({ is_deletable }) => is_deletable)
    const transactionId = findAnnounced()?.id ?? 0
    act(leavePage)
    await act(() => result.current.cancelTransaction({ transactionId, portfolioId: 3 }))
    expect(findAnnounced()).toBeUndefined()
    act(goBack)
    await waitFor(async () => expect(await countLoads()).toBeGreaterThan(1))
    await act(settle)
    expect([findAnnounced(), result.current.rows.length, await countLoads()]).toEqual([undefined, 40, 2])
  })

  test('tells once that it can’t be loaded anew, tries again by itself, and keeps its rows at "Try again"', async () => {
    const result = await openTwoPages()
    const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
    await app.addRule({ path: '/transactions/', status: 500, times: 1000 })
    clock.mockImplementation(() => now() + 16 * minute)
    for (const loads of [1, 2, 4]) {
      act(leaveApp)
      act(comeBack)
      await waitFor(async () => expect(await countLoads()).toBeGreaterThanOrEqual(loads), {
        timeout: 100_000,
      })
    }
    await act(async () => {
      await app.removeRules()
      await result.current.handleRetry()
    })
    expect([result.current.rows.length, showLoadError.mock.calls.length]).toEqual([40, 1])
  })
})

test('filters that are chosen again don’t wait for the answer that they were left for', async () => {
  await app.hold('/transactions/', { times: 1 })
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) => usePagedList(TransactionTypes.Transactions, { portfolio_id: [id] }),
    { wrapper: withScreen(app.store), initialProps: { id: 12 } },
  )
  const expectOnly = (id: number) =>
    waitFor(() => expect(new Set(result.current.rows.map(({ goal }) => goal))).toEqual(new Set([id])))
  await app.untilAsked('/transactions/')
  rerender({ id: 3 })
  await expectOnly(3)
  rerender({ id: 12 })
  await expectOnly(12)
  await act(async () => {
    await app.release()
    await settle()
  })
  await expectOnly(12)
})

test.each([[[12, 3]], [[12, 3, 12]]])(
  'filters %s, chosen while the last answer is on its way, are each asked for once',
  async (ids) => {
    const first = await open({ portfolio_id: [12] })
    first.unmount()
    await app.takeRequests()
    await app.addRule({ path: '/transactions/', delay: 100, times: 1000 })
    const { result, rerender } = renderHook(
      ({ id }: { id: number }) => usePagedList(TransactionTypes.Transactions, { portfolio_id: [id] }),
      { wrapper: withScreen(app.store), initialProps: { id: 12 } },
    )
    for (const [place, id] of ids.entries()) {
      rerender({ id })
      await act(() => app.untilAsked('/transactions/', place + 1))
    }
    await waitFor(() =>
      expect(new Set(result.current.rows.map(({ goal }) => goal))).toEqual(new Set(ids.slice(-1))),
    )
    await act(settle)
    const asked = (await app.takeRequests()).filter(({ path }) => path === '/transactions/')
    expect(asked.map(({ query }) => Number(query.portfolio_id))).toEqual(ids)
  },
)

test('an end that was reached during a refresh is followed after it, once', async () => {
  const { result } = await open()
  await app.takeRequests()
  await app.addRule({ path: '/transactions/', delay: 100 })
  act(() => void result.current.loadFirstPage())
  act(() => result.current.handleLoadMore())
  await waitFor(() => expect(result.current.rows).toHaveLength(40))
  expect(await app.takeRequests()).toHaveLength(2)
})
