import { act, renderHook } from '@testing-library/react-native'
import type { IOResult, PendingOrder } from '@/api'
import { api, forgotten } from '@/api'
import { AnalyticService, NotificationService, StoreService, wait } from '@/services'
import type { AppStore } from '@/store'
import { createStore, getPortfolioPendingOrders, getUnsettledChange } from '@/store'
import type { StartedApp } from '@/testing'
import { later, startApp, watchRequests, withStore } from '@/testing'
import { usePendingOrderIO } from './usePendingOrderIO'

type Rule = Parameters<StartedApp['addRule']>[0]

const portfolioId = 12
const buy = { portfolio_id: portfolioId, type: 'BUY' as const, amount: '250', cash_from: portfolioId }
const submitPath = '/pending_orders/*/submit/'

const lost: Rule = { path: submitPath, status: 0 }
const lostAfterwards: Rule = { ...lost, carryOut: true }
const oneList: Rule = { method: 'GET', path: '/pending_orders/' }
const noList: Rule = { ...oneList, status: 500, body: {} }

let app: StartedApp
let store: AppStore
const showError = jest.spyOn(NotificationService, 'showError')
const timers = jest.spyOn(globalThis, 'setTimeout')
const finishRequests = watchRequests()
const showSuccess = jest.spyOn(NotificationService, 'showSuccess')
const trackEvent = jest.spyOn(AnalyticService, 'trackEvent')

beforeAll(async () => {
  app = await startApp()
})
afterAll(async () => {
  // A failed reload shows its toast only some seconds later: these timers must not outlive the tests.
  for (const { value } of timers.mock.results) clearTimeout(value)
  await app.stop()
})

beforeEach(async () => {
  store = app.store
  StoreService.setStore(store)
  await app.reset()
  await app.logIn()
  for (const spy of [showError, showSuccess, trackEvent]) spy.mockClear()
})

const draw = () => renderHook(usePendingOrderIO, { wrapper: withStore(store) }).result.current

/** Calls the hook as a new screen would, and waits also for the loads for which the hook itself doesn't wait. */
const call = <Answer,>(run: (io: ReturnType<typeof usePendingOrderIO>) => Promise<Answer>) => {
  const io = draw()
  return act(async () => {
    const answer = await run(io)
    await finishRequests()
    return answer
  })
}

/** Draws up an order, which is then under review. */
const createOrder = async (security_id?: number) => {
  const { result } = await call((io) => io.createPendingOrderIO({ ...buy, amount: '100', security_id }))
  return result!
}

const cancel = (orders: PendingOrder[]) => call((io) => io.cancelPendingOrdersIO({ portfolioId, orders }))

const describeOutcome = ({ error }: IOResult<unknown>) => {
  if (!error) return 'placed'
  if (error.code === 'orders_exist') return 'restricted'
  return error.meta?.isUnsettled ? 'unknown' : 'refused'
}
const submit = async (order: PendingOrder) =>
  describeOutcome(await call((io) => io.submitPendingOrderIO(order)))

const until = async (holds: () => Promise<boolean>) => {
  while (!(await holds())) await wait(10)
}

const getListed = () => getPortfolioPendingOrders(store.getState(), portfolioId).map(({ id }) => id)
const isOpen = () => getUnsettledChange(store.getState(), { kind: 'order', subject: portfolioId }) !== null
const expectToldOnce = () => {
  expect(showSuccess.mock.calls).toEqual([['Order submitted successfully']])
  expect(trackEvent.mock.calls).toEqual([['pending_orders_submitted']])
}
const countSubmits = async () =>
  (await app.readRequests()).filter(({ path }) => path.endsWith('/submit/')).length
const getPlaced = async () => {
  const { data = [] } =
    await api.list.get<{ id: number; state: string; portfolio_id: number }[]>('/pending_orders/')
  return data
    .filter((order) => order.portfolio_id === portfolioId && order.state !== 'NEW')
    .map(({ id }) => id)
}

test.each<[string, Rule[]]>([
  ['as always', []],
  [
    'though the phone has sent it twice, and hears only of the second',
    [{ ...lostAfterwards, status: 400, body: { errors: [{ code: 'x', message: 'Not possible' }] } }],
  ],
  ['though the orders can’t be reloaded', [{ ...oneList, delay: 0 }, noList]],
  ['though the answer is lost', [lostAfterwards]],
  ['though a gateway gives up waiting', [{ ...lostAfterwards, status: 504, body: '' }]],
])('an order is placed %s', async (_, rules) => {
  const order = await createOrder()
  for (const rule of rules) await app.addRule(rule)
  expect(await submit(order)).toBe('placed')
  expect(getListed()).toEqual([order.id])
  expectToldOnce()
  expect(showError).not.toHaveBeenCalled()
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
  expect(await later(10, () => submit(order))).toBe('placed')
})

test('two presses in one tick send one submit', async () => {
  const order = await createOrder()
  const second = draw()
  const outcomes = await call((first) =>
    Promise.all([first, second].map(({ submitPendingOrderIO }) => submitPendingOrderIO(order))),
  )
  expect(outcomes).toEqual([{ result: true }, { result: true }])
  expect(showSuccess).toHaveBeenCalledTimes(1)
  expect(await countSubmits()).toBe(1)
})

test('a repeated submit that is refused since the first one got through after all is placed', async () => {
  const order = await createOrder()
  await app.addRule(lost)
  expect(await submit(order)).toBe('refused')
  await api.post(`/pending_orders/${order.id}/submit/`)
  showError.mockClear()
  expect(await submit(order)).toBe('placed')
  expect(showError).not.toHaveBeenCalled()
})

test('a submit that gets through after the orders were loaded holds up the next order', async () => {
  const order = await createOrder()
  await app.addRule(lost)
  expect(await submit(order)).toBe('refused')
  await api.post(`/pending_orders/${order.id}/submit/`)
  expect(await call((io) => io.createPendingOrderIO(buy))).toEqual({ error: { code: 'orders_exist' } })
})

test('a list asked for before the submit doesn’t take the order away', async () => {
  const order = await createOrder()
  await app.takeRequests()
  await app.hold('/pending_orders/', { method: 'GET' })
  await app.addRule({ ...oneList, delay: 0 })
  await app.addRule(noList)
  await call(async (io) => {
    const early = io.fetchPendingOrdersIO()
    await app.untilAsked('/pending_orders/')
    expect(await io.submitPendingOrderIO(order)).toEqual({ result: true })
    await app.release()
    await early
  })
  expect(getListed()).toEqual([order.id])
})

test.each<[string, () => Promise<unknown>]>([
  [
    'the token can’t be renewed',
    async () => {
      await app.expire()
      await app.addRule({ path: '/oauth/token/', status: 500, body: {} })
    },
  ],
  ['a proxy turns the app away', () => app.addRule({ ...oneList, status: 403, text: '<html>' })],
  [
    'the platform is asked too often',
    () => app.addRule({ ...oneList, status: 429, body: { error: 'too_many_requests' } }),
  ],
])('a press that sends nothing since %s says so, and the next one places the order', async (_, interrupt) => {
  const order = await createOrder()
  await interrupt()
  expect(await submit(order)).toBe('unknown')
  expect(showError).toHaveBeenCalledTimes(1)
  expect(await submit(order)).toBe('placed')
})

describe('while the orders can’t be loaded', () => {
  /** The order was placed, but the app can't find out. */
  const submitInTheDark = async () => {
    const order = await createOrder()
    await app.addRule(lostAfterwards)
    await app.addRule({ ...oneList, delay: 0 })
    await app.addRule({ ...noList, times: 2 })
    expect(await submit(order)).toBe('unknown')
    expect(isOpen()).toBe(true)
    return order
  }

  test('the order is neither placed nor refused, and no other can begin', async () => {
    const order = await submitInTheDark()
    expect(describeOutcome(await call((io) => io.createPendingOrderIO(buy)))).toBe('unknown')
    expect(showSuccess).not.toHaveBeenCalled()
    expect(showError).toHaveBeenCalledTimes(2)

    expect(await call((io) => io.createPendingOrderIO(buy))).toEqual({ error: { code: 'orders_exist' } })
    expectToldOnce()
    expect(await submit(order)).toBe('placed')
    expectToldOnce()
    expect(await getPlaced()).toEqual([order.id])
    expect(await countSubmits()).toBe(1)
  })

  test('a restart forgets nothing, however soon it comes', async () => {
    const order = await submitInTheDark()
    store = (await createStore()).store
    StoreService.setStore(store)

    expect(await call((io) => io.settleOrdersIO({ portfolioId }))).toHaveProperty('error')
    expect(await call((io) => io.settleOrdersIO({ portfolioId }))).not.toHaveProperty('error')
    expectToldOnce()
    expect(getListed()).toEqual([order.id])
    expect(await submit(order)).toBe('placed')
    expect(await countSubmits()).toBe(1)
  })
})

test('an order that has to wait for another one isn’t sent', async () => {
  const [first, second] = [await createOrder(), await createOrder()]
  expect(await submit(first)).toBe('placed')
  expect(await submit(second)).toBe('restricted')
  expect(await getPlaced()).toEqual([first.id])
})

test('an order for one ETF doesn’t wait for that of another', async () => {
  const orders = [await createOrder(1), await createOrder(2)]
  for (const order of orders) expect(await submit(order)).toBe('placed')
  expect(await getPlaced()).toEqual(orders.map(({ id }) => id))
})

test('an order of a client who has signed out is not sent', async () => {
  const order = await createOrder()
  await app.hold(submitPath)
  const outcomes = await call(async (io) => {
    const presses = [io.submitPendingOrderIO(order), io.submitPendingOrderIO(order)]
    await until(async () => (await countSubmits()) > 0)
    StoreService.reset()
    await app.release()
    return Promise.all(presses)
  })
  expect(outcomes).toEqual([{ error: forgotten }, { error: forgotten }])
  expect(showSuccess).not.toHaveBeenCalled()
  expect(await countSubmits()).toBe(1)
  expect(isOpen()).toBe(false)
})

describe('the orders of a portfolio are cancelled', () => {
  const cancelPath = '/pending_orders/portfolio/*/cancel/'
  const explanation = 'Orders cannot be cancelled now. Try again after 7pm.'
  const blocked: Rule = { path: cancelPath, status: 400, body: { time: explanation } }

  test.each<[string, Rule[], object, boolean]>([
    ['though they can’t be loaded', [{ ...noList, times: 2 }], { result: true }, false],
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
    expect(await cancel([order])).toEqual(answer)
    expect(getListed()).toEqual(isLeft ? [order.id] : [])
  })

  const forget = (order: PendingOrder) => app.setClient('anna@example.com', { orders: { [order.id]: null } })
  const countCancels = async () =>
    (await app.readRequests()).filter(({ path }) => path.endsWith('/cancel/')).length

  test.each(['all', 'some'])(
    'but not when %s of them have been carried out since the client was asked',
    async (howMany) => {
      const order = await createOrder()
      await submit(order)
      if (howMany === 'all') await forget(order)
      expect(await cancel([order, { ...order, id: 901 }])).toEqual({ result: false })
      expect(getListed()).toEqual(howMany === 'all' ? [] : [order.id])
      expect(await countCancels()).toBe(0)
    },
  )

  test('but not as long as nobody can tell whether they have been carried out for hours', async () => {
    const order = await createOrder()
    await submit(order)
    await app.addRule({ ...noList, times: 2 })
    const now = Date.now() + 300 * 60_000
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now)
    expect(await cancel([order])).toEqual({ error: { code: 'invalid' } })
    expect(showError).toHaveBeenCalledTimes(1)
    clock.mockRestore()
    expect(await countCancels()).toBe(0)
  })

  test.each([
    [1, true],
    [300, false],
  ])(
    'or carried out, when they are gone %i minutes after a try of which nobody has heard',
    async (minutes, isCancelled) => {
      const order = await createOrder()
      await submit(order)
      await app.addRule({ path: cancelPath, status: 0 })
      await app.addRule({ ...noList, times: 2 })
      expect(await cancel([order])).toMatchObject({ error: { code: 'invalid', meta: { isUnsettled: true } } })

      await forget(order)
      const now = Date.now() + minutes * 60_000
      const clock = jest.spyOn(Date, 'now').mockReturnValue(now)
      expect(await cancel([order])).toEqual({ result: isCancelled })
      clock.mockRestore()
      expect(await countCancels()).toBe(1)
    },
  )
})

test('orders whose cancellation got no answer hold up the next one no longer than they exist', async () => {
  const order = await createOrder()
  await submit(order)
  await app.addRule({ path: '/pending_orders/portfolio/*/cancel/', status: 0, carryOut: true })
  await app.addRule({ ...noList, times: 2 })
  const { error } = await cancel([order])
  expect(error?.code).toBe('invalid')
  expect(await createOrder()).toMatchObject({ state: 'NEW' })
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
