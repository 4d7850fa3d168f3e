import { act, renderHook } from '@testing-library/react-native'
import { api, TokenService } from '@/api'
import { NotificationService, StoreService, wait } from '@/services'
import type { AppStore } from '@/store'
import { createStore, getOpenSubmit, getPortfolioPendingOrders } from '@/store'
import type { StartedApp } from '@/testing'
import { startApp, withStore } from '@/testing'
import { usePendingOrderIO } from './usePendingOrderIO'

type Rule = Parameters<StartedApp['addRule']>[0]

const portfolioId = 12
const buy = { portfolio_id: portfolioId, type: 'BUY' as const, amount: '250', cash_from: portfolioId }
const submitPath = '/pending_orders/*/submit/'

const lost: Rule = { path: submitPath, status: 0 }
const lostAfterwards: Rule = { ...lost, carryOut: true }
const noList: Rule = { method: 'GET', path: '/pending_orders/', status: 500, body: {} }

let app: StartedApp
let store: AppStore
const showError = jest.spyOn(NotificationService, 'showError')

beforeAll(async () => {
  app = await startApp()
})
afterAll(() => app.stop())

beforeEach(async () => {
  await app.reset()
  store = app.store
  StoreService.setStore(store)
  await TokenService.login('anna@example.com', 'Password123')
  showError.mockClear()
})

const draw = () => renderHook(usePendingOrderIO, { wrapper: withStore(store) }).result.current

/** Each time from a screen of its own. */
const call = <Answer,>(run: (io: ReturnType<typeof usePendingOrderIO>) => Promise<Answer>) => {
  const io = draw()
  return act(() => run(io))
}

/** Reviewed, not yet confirmed. */
const createOrder = async () => {
  const { result } = await call((io) => io.createPendingOrderIO(buy))
  return { orderId: result!.id }
}
const submit = (order: { orderId: number }) => call((io) => io.submitPendingOrderIO(order))

const until = async (holds: () => Promise<boolean>) => {
  while (!(await holds())) await wait(10)
}

const getListed = () => getPortfolioPendingOrders(store.getState(), portfolioId).map(({ id }) => id)
const isOpen = () => getOpenSubmit(store.getState(), portfolioId) !== null
const countSubmits = async () =>
  (await app.readRequests()).filter(({ path }) => path.endsWith('/submit/')).length
const getPlaced = async () => {
  const { data = [] } =
    await api.get<{ id: number; state: string; portfolio_id: number }[]>('/pending_orders/')
  return data
    .filter((order) => order.portfolio_id === portfolioId && order.state === 'PLACED')
    .map(({ id }) => id)
}

test.each<[string, Rule[], string, number]>([
  ['as always', [], 'placed', 0],
  ['though the orders can’t be reloaded', [noList], 'placed', 1],
  ['though the answer is lost', [lostAfterwards], 'placed', 0],
  ['though a gateway gives up waiting', [{ ...lostAfterwards, status: 504, body: '' }], 'placed', 0],
])('an order is placed %s', async (_, rules, outcome, toasts) => {
  const order = await createOrder()
  for (const rule of rules) await app.addRule(rule)
  expect(await submit(order)).toBe(outcome)
  expect(getListed()).toEqual([order.orderId])
  expect(showError).toHaveBeenCalledTimes(toasts)
  expect(isOpen()).toBe(false)
})

test.each<[string, Rule, string]>([
  ['never reached the platform', lost, 'Something went wrong'],
  [
    'is refused',
    { path: submitPath, status: 400, body: { errors: [{ code: 'x', message: 'Not enough cash' }] } },
    'Not enough cash',
  ],
])('a submit that %s says so once, and the next one places the order', async (_, rule, text) => {
  const order = await createOrder()
  await app.addRule(rule)
  expect(await submit(order)).toBe('refused')
  expect(showError.mock.calls).toEqual([[text]])
  expect(getListed()).toEqual([])
  expect(await submit(order)).toBe('placed')
})

test('two presses in one tick send one submit', async () => {
  const order = await createOrder()
  const first = draw()
  const second = draw()
  const outcomes = await act(() =>
    Promise.all([first, second].map(({ submitPendingOrderIO }) => submitPendingOrderIO(order))),
  )
  expect(outcomes).toEqual(['placed', 'placed'])
  expect(await countSubmits()).toBe(1)
})

test('a repeated submit that is refused since the first one got through after all is placed', async () => {
  const order = await createOrder()
  await app.addRule(lost)
  expect(await submit(order)).toBe('refused')
  await api.post(`/pending_orders/${order.orderId}/submit/`)
  showError.mockClear()
  expect(await submit(order)).toBe('placed')
  expect(showError).not.toHaveBeenCalled()
})

test('a submit that gets through after the orders were loaded holds up the next order', async () => {
  const order = await createOrder()
  await app.addRule(lost)
  expect(await submit(order)).toBe('refused')
  await api.post(`/pending_orders/${order.orderId}/submit/`)
  expect(await call((io) => io.createPendingOrderIO(buy))).toEqual({ error: { code: 'orders_exist' } })
})

test('a list asked for before the submit doesn’t take the order away', async () => {
  const order = await createOrder()
  await app.takeRequests()
  await app.addRule({ method: 'GET', path: '/pending_orders/', delay: 400 })
  await app.addRule(noList)
  await call(async (io) => {
    const early = io.fetchPendingOrdersIO()
    await until(async () => (await app.readRequests()).length > 0)
    expect(await io.submitPendingOrderIO(order)).toBe('placed')
    await early
  })
  expect(getListed()).toEqual([order.orderId])
})

describe('while the orders can’t be loaded', () => {
  /** The submit was carried out, and nothing tells. */
  const submitInTheDark = async () => {
    const order = await createOrder()
    await app.addRule(lostAfterwards)
    await app.addRule({ ...noList, times: 2 })
    expect(await submit(order)).toBe('unknown')
    expect(isOpen()).toBe(true)
    return order
  }

  test('the order is neither placed nor refused, and no other can begin', async () => {
    const order = await submitInTheDark()
    expect(await call((io) => io.createPendingOrderIO(buy))).toEqual({ error: { code: 'open_submit' } })
    expect(showError).toHaveBeenCalledTimes(2)

    expect(await call((io) => io.createPendingOrderIO(buy))).toEqual({ error: { code: 'orders_exist' } })
    expect(await submit(order)).toBe('placed')
    expect(await getPlaced()).toEqual([order.orderId])
    expect(await countSubmits()).toBe(1)
  })

  test('a restart forgets nothing, however soon it comes', async () => {
    const order = await submitInTheDark()
    store = (await createStore()).store
    StoreService.setStore(store)

    expect(await call((io) => io.settleSubmitIO({ portfolioId }))).toBe(false)
    expect(await call((io) => io.settleSubmitIO({ portfolioId }))).toBe(true)
    expect(getListed()).toEqual([order.orderId])
    expect(await submit(order)).toBe('placed')
    expect(await countSubmits()).toBe(1)
  })
})

test('an order that has to wait for another one isn’t sent', async () => {
  const [first, second] = [await createOrder(), await createOrder()]
  expect(await submit(first)).toBe('placed')
  expect(await submit(second)).toBe('restricted')
  expect(await getPlaced()).toEqual([first.orderId])
})

test('an order of a client who has signed out is not sent', async () => {
  const order = await createOrder()
  await app.addRule({ path: submitPath, delay: 300 })
  const outcomes = await call(async (io) => {
    const presses = [io.submitPendingOrderIO(order), io.submitPendingOrderIO(order)]
    await until(async () => (await countSubmits()) > 0)
    StoreService.reset()
    return Promise.all(presses)
  })
  expect(outcomes).toEqual(['unknown', 'unknown'])
  expect(await countSubmits()).toBe(1)
  expect(store.getState().pendingOrders.openSubmits).toEqual({})
})

describe('the orders of a portfolio are cancelled', () => {
  const cancelPath = '/pending_orders/portfolio/*/cancel/'
  const explanation = 'Orders cannot be cancelled now. Try again after 7pm.'
  const blocked: Rule = { path: cancelPath, status: 400, body: { time: explanation } }

  test.each<[string, Rule[], object, boolean]>([
    ['though they can’t be reloaded', [noList], { result: true }, false],
    ['though the answer is lost', [{ path: cancelPath, status: 0, carryOut: true }], { result: true }, false],
    [
      'but not while trading runs',
      [blocked],
      { error: { code: 'blocked_cancelling', message: explanation } },
      true,
    ],
    [
      'but not by a call that never reached the platform',
      [{ path: cancelPath, status: 0 }],
      { error: { code: 'invalid', meta: { isUnanswered: true } } },
      true,
    ],
  ])('%s', async (_, rules, answer, isLeft) => {
    const order = await createOrder()
    await submit(order)
    for (const rule of rules) await app.addRule(rule)
    expect(await call((io) => io.cancelPendingOrdersIO({ portfolioId }))).toEqual(answer)
    expect(getListed()).toEqual(isLeft ? [order.orderId] : [])
  })
})

test('orders whose cancellation got no answer hold up the next one no longer than they exist', async () => {
  await submit(await createOrder())
  await app.addRule({ path: '/pending_orders/portfolio/*/cancel/', status: 0, carryOut: true })
  await app.addRule(noList)
  const { error } = await call((io) => io.cancelPendingOrdersIO({ portfolioId }))
  expect(error?.code).toBe('invalid')
  expect(await createOrder()).toEqual({ orderId: expect.any(Number) })
})

test.each([
  ['withdrawal_exists', 0],
  ['unsettled_trades_exist', 1],
])('an order that the platform refuses with %s names that code', async (code, toasts) => {
  const body = { non_field_errors: [{ code, message: 'Not now' }] }
  await app.addRule({ method: 'POST', path: '/pending_orders/', status: 400, body })
  const { error } = await call((io) => io.createPendingOrderIO(buy))
  expect(error).toMatchObject({ code })
  expect(showError).toHaveBeenCalledTimes(toasts)
})
