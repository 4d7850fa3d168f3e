/*
 * Runs the transaction hooks against the app and store from setUpApp, and checks how paged lists,
 * cancellations and moves of cash end when answers come late, fail or get lost. A test plants an
 * answer with addRule or delays one with hold, calls the hooks inside act, then reads the store,
 * the recorded requests or the toast spies. Rules have to be planted before the call they are
 * meant for.
 */
import { act, renderHook } from '@testing-library/react-native'
import { TransactionApi } from '@/api'
import { NotificationService } from '@/services'
import { getTransactions } from '@/store'
import { aTransaction, setUpApp, withStore } from '@/testing'
import { useClientIO } from '../client/useClientIO'
import { useWithdrawFunds } from '../money/useWithdrawFunds'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { useTransaction } from './useTransaction'
import { useTransactionIO } from './useTransactionIO'

// The figures' own reload has its test.
jest.mock('../money/useMoneyReload', () => ({ useMoneyReload: () => ({ reloadAfterMoney: () => {} }) }))

const app = setUpApp()
const showSuccess = jest.spyOn(NotificationService, 'showSuccess')
const showError = jest.spyOn(NotificationService, 'showError')

// The toast spies live as long as the file, so their calls are cleared last, after the login, and
// each test counts its own.
beforeEach(async () => {
  await app.reset()
  await app.logIn()
  showSuccess.mockClear()
  showError.mockClear()
})

/**
 * Gives the functions of the first render. They stay usable after the store changes, because they
 * read it through getState when called.
 */
const draw = () =>
  renderHook(() => ({ ...useTransactionIO(), ...useTransaction() }), { wrapper: withStore(app.store) }).result
    .current
const shownPortfolios = () => [...new Set(getTransactions(app.store.getState()).map(({ goal }) => goal))]
const nextPage = () => app.store.getState().transaction.transactions.nextPage
const countMoves = async () =>
  (await app.takeRequests()).filter(({ path }) => path.includes('move_cash')).length

// Three pages of 20 make 60. Two calls share a cursor: the first answer to be stored moves
// nextPage on, so the second no longer follows and is dropped. The last call repeats that old
// cursor and adds nothing either.
test('pages follow each other, once each', async () => {
  const { fetchTransactionsIO, fetchTransactionsAtCursorIO } = draw()
  await act(() => fetchTransactionsIO())
  const query = { cursor: nextPage() }
  await act(() => Promise.all([fetchTransactionsAtCursorIO(query), fetchTransactionsAtCursorIO(query)]))
  await act(() => fetchTransactionsAtCursorIO({ cursor: nextPage() }))
  await act(() => fetchTransactionsAtCursorIO(query))
  const ids = getTransactions(app.store.getState()).map(({ id }) => id)
  expect([ids.length, new Set(ids).size]).toEqual([60, 60])
})

// Two pages, 40 items, are shown before the reload. It takes 20 from the first page and 1 from the
// planted second, whose next is null, so askForShown stops at 21 though fewer items than before
// are held.
test('a list that has become shorter keeps what is left when it is loaded anew', async () => {
  const { fetchTransactionsIO, fetchTransactionsAtCursorIO } = draw()
  await act(() => fetchTransactionsIO())
  const cursor = nextPage()
  await act(() => fetchTransactionsAtCursorIO({ cursor }))
  const last = { items: [aTransaction({ id: 1 })], next: null, total: '0' }
  await app.addRule({ path: '/transactions/', query: { cursor: cursor ?? '' }, status: 200, body: last })
  await act(() => fetchTransactionsIO({}, { keepsPlace: true }))
  expect(getTransactions(app.store.getState())).toHaveLength(21)
})

test('a top-up that is taken back while a long list is loaded anew stays away', async () => {
  const { fetchTransactionsIO, fetchTransactionsAtCursorIO, cancelTransaction } = draw()
  await act(() => fetchTransactionsIO())
  const cursor = nextPage() ?? ''
  await act(() => fetchTransactionsAtCursorIO({ cursor }))
  const findAnnounced = () => getTransactions(app.store.getState()).find(({ is_deletable }) => is_deletable)
  const transactionId = findAnnounced()?.id ?? 0
  await app.takeRequests()
  // Holds just the second page, so the reload already has the first page's items when the
  // cancellation is made.
  await app.hold('/transactions/', { query: { cursor } })
  await act(async () => {
    const older = fetchTransactionsIO({}, { keepsPlace: true })
    await app.untilAsked('/transactions/', 2)
    await cancelTransaction({ transactionId, portfolioId: 3 })
    await app.release()
    await older
  })
  // The id is checked too: without a deletable top-up in the list the test would pass for nothing.
  expect([transactionId > 0, findAnnounced()]).toEqual([true, undefined])
})

test.each(['first', 'following'])('a late %s page of an older query is dropped', async (page) => {
  const { fetchTransactionsIO, fetchTransactionsAtCursorIO } = draw()
  await act(() => fetchTransactionsIO())
  await app.takeRequests()
  await app.hold('/transactions/')
  await act(async () => {
    // Not awaited here, since its answer is held until the newer query has been stored.
    const older =
      page === 'first' ? fetchTransactionsIO() : fetchTransactionsAtCursorIO({ cursor: nextPage() })
    await app.untilAsked('/transactions/')
    await fetchTransactionsIO({ portfolio_id: [12] })
    await app.release()
    await older
  })
  // A stored late page would bring in other portfolios: a first page is dropped because its query
  // object isn't the latest, a following one because its filters differ.
  expect(shownPortfolios()).toEqual([12])
})

test('after a cancellation the list keeps its filters', async () => {
  const { fetchTransactionsIO, cancelTransaction } = draw()
  await act(() => fetchTransactionsIO({ portfolio_id: [3] }))
  const findAnnounced = () => getTransactions(app.store.getState()).find(({ is_deletable }) => is_deletable)
  await act(() => cancelTransaction({ transactionId: findAnnounced()?.id ?? 0, portfolioId: 3 }))
  expect([shownPortfolios(), findAnnounced()]).toEqual([[3], undefined])
  expect(showSuccess.mock.calls).toEqual([['Transaction cancelled']])
})

// The row goes through removeTransaction, without waiting for any list, so the failing GET can't
// keep it on offer.
test('a top-up that is taken back isn’t offered again when the list can’t be loaded', async () => {
  const { fetchTransactionsIO, cancelTransaction } = draw()
  await act(() => fetchTransactionsIO())
  const findAnnounced = () => getTransactions(app.store.getState()).find(({ is_deletable }) => is_deletable)
  await app.addRule({ method: 'GET', path: '/transactions/', status: 500, body: {} })
  await act(() => cancelTransaction({ transactionId: findAnnounced()?.id ?? 0, portfolioId: 3 }))
  expect([showSuccess.mock.calls, findAnnounced()]).toEqual([[['Transaction cancelled']], undefined])
})

// With carryOut the platform takes the top-up back although the answer says otherwise. The look
// then no longer finds its id, and even the 404 ends as a success. Without it the id is still
// listed, so the error stays.
test.each([
  ['a lost answer, made', { status: 0, carryOut: true }, true],
  ['a server’s error, made', { status: 502, body: {}, carryOut: true }, true],
  ['an earlier try that was made', { status: 404, body: { error: 'not_found' }, carryOut: true }, true],
  ['no connection', { status: 0 }, false],
])('a cancellation is told as it ended after %s', async (_, answer, isMade) => {
  const { fetchTransactionsIO, cancelTransaction } = draw()
  await act(() => fetchTransactionsIO({ portfolio_id: [3] }))
  const findAnnounced = () => getTransactions(app.store.getState()).find(({ is_deletable }) => is_deletable)
  // Limited to DELETE, so that the look's own GET is answered from the real list.
  await app.addRule({ method: 'DELETE', path: '/transactions/*/', ...answer })
  const isCancelled = await act(() =>
    cancelTransaction({ transactionId: findAnnounced()?.id ?? 0, portfolioId: 3 }),
  )
  expect({
    isCancelled,
    isCalledCancelled: showSuccess.mock.calls.length > 0,
    isCalledFailed: showError.mock.calls.length > 0,
    isListed: findAnnounced() !== undefined,
  }).toEqual({ isCancelled: isMade, isCalledCancelled: isMade, isCalledFailed: !isMade, isListed: !isMade })
})

const useMoney = () => ({
  ...useClientIO(),
  ...usePortfolioIO(),
  ...useTransaction(),
  ...useWithdrawFunds(),
})

test.each<[string, string, (io: ReturnType<typeof useMoney>, portfolioId: number) => Promise<unknown>]>([
  [
    'a withdrawal',
    '/withdrawals/goal/3/',
    (io, portfolioId) => io.withdrawFunds({ portfolioId, debit: '50' }),
  ],
  [
    'a move of cash',
    '/transactions/move_cash/',
    (io, portfolioIdFrom) =>
      io.moveCashBetweenPortfolios({ portfolioIdFrom, portfolioIdTo: 13, amount: '50' }),
  ],
])(
  '%s without an answer is not sent again, though another portfolio has had its turn',
  async (_, path, send) => {
    const io = renderHook(useMoney, { wrapper: withStore(app.store) }).result.current
    await act(() => Promise.all([io.fetchClientIO(), io.fetchPortfoliosIO()]))
    await app.takeRequests()
    await app.addRule({ path, status: 0, carryOut: true })
    await app.addRule({ method: 'GET', path: '/transactions/', status: 500, body: {} })
    // The first send for 3 is made but stays unsettled, as its look fails too. The one for 12 must
    // not push that out of memory: 3 and 12 are sent once each, the second 3 is not.
    for (const portfolioId of [3, 12, 3]) await act(() => send(io, portfolioId))
    const sent = (await app.takeRequests()).filter(
      ({ method, path }) => method === 'POST' && /goal|move/.test(path),
    )
    expect(sent).toHaveLength(2)
  },
)

describe('a move of cash', () => {
  const move = { portfolioIdFrom: 3, portfolioIdTo: 24, amount: '50' }
  const noList = { method: 'GET', path: '/transactions/', status: 500, body: {} }

  // The reload that follows the move fails here, which must not turn the move itself into an
  // error.
  test('is made by its own answer, whatever becomes of the reload', async () => {
    await app.addRule(noList)
    const { moveCashBetweenPortfolios } = draw()
    await act(async () => expect(await moveCashBetweenPortfolios(move)).toEqual({ success: true }))
    expect(showSuccess.mock.calls).toEqual([['Cash has been moved']])
  })

  test('without an answer is looked for before anything is sent again', async () => {
    await app.addRule({ path: '/transactions/move_cash/', status: 0, carryOut: true })
    await app.addRule(noList)
    const { moveCashBetweenPortfolios } = draw()
    await act(async () => expect(await moveCashBetweenPortfolios(move)).toEqual({ success: false }))
    // Amounts are compared after roundDown to two places, so "50.0" repeats the unsettled "50". A
    // different move would end with success false and a toast about the earlier one.
    await act(async () =>
      expect(await moveCashBetweenPortfolios({ ...move, amount: '50.0' })).toEqual({ success: true }),
    )
    expect(await countMoves()).toBe(1)
  })

  test('that never arrived is not taken for the one just before it, however slow the look', async () => {
    const { moveCashBetweenPortfolios } = draw()
    await act(() => moveCashBetweenPortfolios(move))
    await app.addRule({ path: '/transactions/move_cash/', status: 0 })
    const answer = await TransactionApi.fetchTransactions({ portfolio_id: [3], types: ['transfers'] })
    // Puts the platform 20 seconds behind, as a slow answer would. A move sent at 12:00:30 is then
    // looked for from 12:00:10, which lets in the one made at 12:00:28. Just its id, known from
    // the stored list, rules it out.
    const headers = { date: new Date(Date.now() - 20_000).toUTCString() }
    // The stored list doesn't use up this answer: useTransactionPages took its reference to
    // fetchTransactions when it was loaded, before the spy.
    const look = jest.spyOn(TransactionApi, 'fetchTransactions').mockResolvedValueOnce({ ...answer, headers })
    const { success } = await act(() => moveCashBetweenPortfolios({ ...move, portfolioIdTo: 12 }))
    look.mockRestore()
    expect(success).toBe(false)
    expect(showSuccess).toHaveBeenCalledTimes(1)
  })

  test.each([
    [0, true],
    [600_000, true],
    [-600_000, true],
    [600_000, false],
    [-600_000, false],
  ])('is told from an older one with the phone %d ms ahead: made %s', async (lead, isMade) => {
    // These items have no ids, so time alone decides. With the phone 600 seconds ahead,
    // uncorrected times would miss the new item at +5 seconds; with it 600 behind, they would
    // accept the older one at -60.
    const older = { debit: '50.00', created: new Date(Date.now() - 60_000).toISOString() }
    const items = isMade ? [{ ...older, created: new Date(Date.now() + 5000).toISOString() }, older] : [older]
    await app.addRule({ path: '/transactions/move_cash/', status: 502, body: {} })
    const headers = { date: new Date().toUTCString() }
    const look = jest.spyOn(TransactionApi, 'fetchTransactions')
    look.mockResolvedValueOnce({ ok: true, data: { items } as never, headers, config: { headers: {} } })
    // Set after the items and the header, which need the real time. From here the phone's clock
    // stands still at its shifted value.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + lead)
    const { moveCashBetweenPortfolios } = draw()
    await act(async () => expect(await moveCashBetweenPortfolios(move)).toEqual({ success: isMade }))
    clock.mockRestore()
    look.mockRestore()
  })
})
