/** @jest-environment node */
import type { PendingOrder } from '../../src/api/records/money'
import type { PortfolioSecurity, TradeEvent } from '../../src/api/records/portfolio'
import { openPlatform } from '../testing/openPlatform'

const open = () => {
  const platform = openPlatform()
  const anna = platform.as('anna')
  const place = async (order: object): Promise<PendingOrder> => {
    const { body } = await anna.post('/pending_orders/', { portfolio_id: 12, ...order })
    await anna.post(`/pending_orders/${body.id}/submit/`)
    return body
  }
  const settle = () =>
    platform.ask('http://127.0.0.1/__control/settle', 'POST', { email: 'anna@example.com' })
  const values = async (): Promise<[number, string][]> =>
    (await anna.get('/portfolios/12/securities/')).body.map((each: PortfolioSecurity) => [
      each.security_id,
      each.value,
    ])
  return { ...platform, anna, place, settle, values }
}

const amounts = ({ securities }: PendingOrder) =>
  securities.map(({ id, trade_type, amount }) => [id, trade_type, amount])

test('a purchase is spread by target weights and becomes ETFs when it is carried out', async () => {
  const { anna, place, settle, values } = open()
  expect(amounts(await place({ type: 'BUY', amount: '100.01' }))).toEqual([
    [1, 'BUY', '40.00'],
    [2, 'BUY', '40.00'],
    [3, 'BUY', '20.01'],
  ])
  expect((await anna.get('/portfolios/12/')).body).toMatchObject({
    total_cash: '250.00',
    pending_orders_cash: '100.01',
    current_balance: '1484.57',
  })
  await settle()
  expect(await values()).toEqual([
    [1, '548.10'],
    [2, '520.2178'],
    [3, '266.26'],
  ])
  const { body: events } = await anna.get('/portfolios/12/events/')
  expect(events.at(-1)).toMatchObject({
    date: '2026-03-02',
    type: 'BUY',
    data: { transactions_quantity: 3, total_value: '100.01' },
  } satisfies { [Key in keyof TradeEvent]?: unknown })
  expect((await anna.get('/pending_orders/')).body).toEqual([])
})

test('a sale takes the most overweight ETF first and turns AutoInvest off', async () => {
  const { anna, place } = open()
  expect(amounts(await place({ type: 'SELL', amount: '10.00' }))).toEqual([[1, 'SELL', '10.00']])
  expect((await anna.get('/portfolios/12/')).body).toMatchObject({
    is_autoinvest_enabled: false,
    pending_orders_cash: '10.00',
    current_balance: '1484.57',
  })
})

test('everything can be sold for exactly the value that was sent', async () => {
  const { anna, place, settle, values } = open()
  await place({ type: 'SELL', amount: '1234.5678' })
  expect((await values()).map(([, value]) => value)).toEqual(['0.00', '0.00', '0.00'])
  await settle()
  expect((await anna.get('/portfolios/12/')).body).toMatchObject({
    safe_withdrawable_cash: '1484.57',
    current_balance: '1484.57',
  })
})

test('rebalancing leads to the target weights, without suspended ETFs', async () => {
  const { world, anna, place, settle } = open()
  await anna.put('/portfolios/12/securities/', [
    { security_id: 1, target_weight: '50' },
    { security_id: 2, target_weight: '25' },
    { security_id: 7, target_weight: '25' },
  ])
  const suspended = world.securities.find(({ id }) => id === 2)
  if (suspended) suspended.is_trading_available = false
  await place({ type: 'REBALANCE' })
  await settle()
  const { body } = await anna.get('/portfolios/12/securities/')
  const weights = body.map((each: PortfolioSecurity) => [each.security_id, each.value])
  // ETF 2 stays; ETF 3, left out of the weights, pays for ETF 7. 754.35 in all, two to one.
  expect(weights).toEqual([
    [1, '502.90'],
    [2, '480.2178'],
    [7, '251.45'],
    [3, '0.00'],
  ])
})

test('a whole managed portfolio can be withdrawn', async () => {
  const { anna, settle } = open()
  const listWithdrawals = async () =>
    (await anna.get('/transactions/?portfolio_id=25&types=withdrawals')).body
  await anna.post('/withdrawals/goal/25/', { debit: 150.1 })
  expect((await listWithdrawals()).items[0].state).toBe('RUNNING')
  expect((await anna.get('/portfolios/25/')).body).toMatchObject({
    current_balance: '0.00',
    capital_balance: '-0.10',
    is_deletable: true,
  })
  await settle()
  const body = await listWithdrawals()
  expect([body.items[0].state, body.total]).toEqual(['DONE', '-150.10'])
})

test.each([
  ['withdrawn', '/withdrawals/goal/16/', { debit: 1000 }],
  ['moved', '/transactions/move_cash/', { transfer_from: 16, transfer_to: 12, amount: 1000 }],
])('the ETFs that go for cash %s from a managed portfolio stand in its books', async (_, path, body) => {
  const { anna } = open()
  await anna.post(path, body)
  const { body: sales } = await anna.get('/transactions/?portfolio_id=16&types=sales')
  // £104 were there in cash.
  expect([sales.items.length, sales.total]).toEqual([4, '896.00'])
  expect((await anna.get('/transactions/?portfolio_id=16')).body.total).toBe('0.00')
})

test('a cancelled purchase takes back all that another portfolio has done for it', async () => {
  const { ask, anna, place } = open()
  // By itself the platform only lets cash pay, for which nothing has to go.
  const portfolios = { 16: { safe_withdrawable_cash: '5200.00' } }
  await ask('http://127.0.0.1/__control/clients/anna@example.com', 'PATCH', { portfolios })
  const before = structuredClone(anna.account.money)
  await place({ type: 'BUY', amount: '300.00', cash_from: 16 })
  const { body: sales } = await anna.get('/transactions/?portfolio_id=16&types=sales')
  expect(sales.total).toBe('196.00')
  await anna.post('/pending_orders/portfolio/12/cancel/')
  expect(anna.account.money).toEqual(before)
})

test.each([
  ['a purchase', { type: 'BUY', amount: '100.01' }],
  ['the purchase of another ETF', { type: 'BUY', amount: '100.01', security_id: 7 }],
  ['a sale', { type: 'SELL', amount: '100.01' }],
])('%s tells the same weights as the portfolio', async (_, order) => {
  const { anna, place, settle } = open()
  const readWeights = async (): Promise<Record<number, string>> => {
    const { body } = await anna.get('/portfolios/12/securities/')
    return Object.fromEntries(body.map((each: PortfolioSecurity) => [each.security_id, each.current_weight]))
  }
  const before = await readWeights()
  const { securities } = await place(order)
  await settle()
  const after = await readWeights()
  expect(securities.map(({ id, weight_before, weight_after }) => [id, weight_before, weight_after])).toEqual(
    securities.map(({ id }) => [id, before[id] ?? '0.00', after[id]]),
  )
})

test('pages follow on, also when transactions come and go in between', async () => {
  const { anna } = open()
  await anna.post('/topups/goal/12/', { credit: 1 })
  const ids: number[] = []
  let next: string | undefined = ''
  while (next !== undefined) {
    const cursor: string = next && `&cursor=${encodeURIComponent(next)}`
    const { body } = await anna.get(`/transactions/?portfolio_id=12${cursor}`)
    if (!next) await anna.delete(`/transactions/${body.items[0].id}/`)
    ids.push(...body.items.map(({ id }: { id: number }) => id))
    next = body.next
  }
  const booked = anna.account.money.transactions.filter(({ record }) => record.goal === 12)
  expect(new Set(ids).size).toBe(booked.length + 1)
  expect(ids.length).toBe(booked.length + 1)
})
