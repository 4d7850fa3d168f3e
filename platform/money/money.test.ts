/** @jest-environment node */
import fc from 'fast-check'
import type { Portfolio, PortfolioSecurity } from '../../src/api/records/portfolio'
import { openPlatform } from '../testing/openPlatform'

type Client = ReturnType<ReturnType<typeof openPlatform>['as']>

const pence = (text: unknown) => Math.round(Number(text) * 100)
const pounds = (value: number) => (value / 100).toFixed(2)

// Every wrapper and kind; 13 to 15 start with special cash.
const PORTFOLIOS = [3, 4, 5, 12, 13, 14, 15, 16, 17, 19, 20, 24, 25]
const PENSIONS: Record<number, number> = { 5: 20_000, 19: 0, 24: 10_000 }

interface Placed {
  portfolio: number
  payer: number
  amount: number
}

/** What the money rules say of the client's own money, in pence. */
class Expected {
  paidIn: Record<number, number> = {}
  announced: { portfolio: number; amount: number }[] = [{ portfolio: 3, amount: 50_000 }]
  payments: Placed[] = []
  balance = 2_936_542
  /** Tax relief on its way to the pensions. */
  relief = { ...PENSIONS }
  /** Each sale may round by half a penny. */
  sales = 0

  add(portfolio: number, amount: number) {
    this.paidIn[portfolio] = (this.paidIn[portfolio] ?? 0) + amount
  }

  addRelief(portfolio: number, amount: number) {
    const part = Math.sign(amount) * Math.round(Math.abs(amount) / 4)
    if (portfolio in PENSIONS) this.relief[portfolio] = (this.relief[portfolio] ?? 0) + part
  }

  comeIn(portfolio: number, amount: number) {
    this.add(portfolio, amount)
    this.addRelief(portfolio, amount)
    this.balance += amount
  }

  move({ payer, portfolio, amount }: Placed) {
    if (!(payer in PENSIONS)) this.addRelief(portfolio, amount)
    this.add(payer, -amount)
    this.add(portfolio, amount)
  }
}

const portfolio = fc.constantFrom(...PORTFOLIOS)
const trader = fc.constantFrom(12, 14, 16, 24)
const amount = fc.oneof(
  { weight: 4, arbitrary: fc.integer({ min: 1, max: 10_000 }) },
  { weight: 1, arbitrary: fc.integer({ min: 1, max: 700_000 }) },
)
const security = fc.option(fc.constantFrom(1, 2, 3, 7), { nil: undefined })

const command = fc.oneof(
  fc.record({ do: fc.constant('payIn' as const), portfolio, amount }),
  fc.record({ do: fc.constant('announce' as const), portfolio, amount }),
  fc.record({ do: fc.constant('withdraw' as const), portfolio, amount }),
  fc.record({ do: fc.constant('move' as const), portfolio, payer: portfolio, amount }),
  fc.record({
    do: fc.constant('buy' as const),
    portfolio: trader,
    payer: fc.option(portfolio),
    amount,
    security,
  }),
  fc.record({ do: fc.constant('sell' as const), portfolio: trader, amount, security }),
  fc.record({ do: fc.constant('sellAll' as const), portfolio }),
  fc.record({ do: fc.constant('rebalance' as const), portfolio }),
  fc.record({ do: fc.constant('cancel' as const), portfolio: trader }),
  fc.record({
    do: fc.constant('newRisk' as const),
    portfolio: fc.constantFrom(16, 17, 19, 25),
    preset: fc.integer({ min: 1, max: 10 }),
  }),
  fc.record({ do: fc.constant('settle' as const) }),
  fc.record({ do: fc.constant('carryOut' as const) }),
)
type Command = typeof command extends fc.Arbitrary<infer Value> ? Value : never

const placeOrder = async (client: Client, order: object) => {
  const { status, body } = await client.post('/pending_orders/', order)
  return status === 200 && (await client.post(`/pending_orders/${body.id}/submit/`)).status === 200
}

/** The second time there is nothing left to do. */
const carryOutTwice = async ({ ask, world }: ReturnType<typeof openPlatform>) => {
  const press = () => ask('http://127.0.0.1/carry-out/', 'POST')
  await press()
  const before = structuredClone(world.accounts)
  await press()
  expect(world.accounts).toEqual(before)
}

/** Sends a step. If the platform accepts it, `expected` is updated by the money rules. */
const carryOut = async (
  platform: ReturnType<typeof openPlatform>,
  client: Client,
  expected: Expected,
  step: Command,
): Promise<boolean> => {
  const control = (path: string, body: object) =>
    platform.ask(`http://127.0.0.1/__control/${path}`, 'POST', body)
  switch (step.do) {
    case 'payIn': {
      const redirect_uri = 'http://localhost/back'
      const payment = {
        goal_id: step.portfolio,
        bank_account_id: 1,
        redirect_uri,
        amount: pounds(step.amount),
      }
      const { status } = await client.post('/open-banking/payments/', payment)
      if (status !== 200) return false
      await control('bank', { approve: true })
      expected.comeIn(step.portfolio, step.amount)
      return true
    }
    case 'announce': {
      const { status } = await client.post(`/topups/goal/${step.portfolio}/`, { credit: step.amount / 100 })
      if (status === 200) expected.announced.push(step)
      return status === 200
    }
    case 'withdraw': {
      const debit = step.amount / 100
      const { status } = await client.post(`/withdrawals/goal/${step.portfolio}/`, { debit })
      if (status === 200) expected.comeIn(step.portfolio, -step.amount)
      return status === 200
    }
    case 'move': {
      const { status } = await client.post('/transactions/move_cash/', {
        transfer_from: step.payer,
        transfer_to: step.portfolio,
        amount: step.amount / 100,
      })
      if (status === 200) expected.move(step)
      return status === 200
    }
    case 'buy': {
      const isPlaced = await placeOrder(client, {
        portfolio_id: step.portfolio,
        type: 'BUY',
        amount: pounds(step.amount),
        security_id: step.security,
        cash_from: step.payer,
      })
      if (isPlaced && step.payer && step.payer !== step.portfolio) {
        const payment = { portfolio: step.portfolio, payer: step.payer, amount: step.amount }
        expected.payments.push(payment)
        expected.move(payment)
      }
      return isPlaced
    }
    case 'sell': {
      const order = { portfolio_id: step.portfolio, type: 'SELL', security_id: step.security }
      expected.sales += 1
      return placeOrder(client, { ...order, amount: pounds(step.amount) })
    }
    case 'sellAll': {
      const { body } = await client.get(`/portfolios/${step.portfolio}/`)
      const order = { portfolio_id: step.portfolio, type: 'SELL', amount: body.available_securities_value }
      expected.sales += 1
      return placeOrder(client, order)
    }
    case 'rebalance':
      expected.sales += 1
      return placeOrder(client, { portfolio_id: step.portfolio, type: 'REBALANCE' })
    case 'cancel': {
      await client.post(`/pending_orders/portfolio/${step.portfolio}/cancel/`)
      for (const payment of expected.payments.filter((each) => each.portfolio === step.portfolio)) {
        expected.move({ ...payment, amount: -payment.amount })
      }
      expected.payments = expected.payments.filter((each) => each.portfolio !== step.portfolio)
      return true
    }
    case 'newRisk': {
      const { status } = await client.patch(`/portfolios/${step.portfolio}/`, { preset: step.preset })
      expected.sales += 1
      return status === 200
    }
    case 'settle':
    case 'carryOut':
      if (step.do === 'settle') await control('settle', { email: 'anna@example.com' })
      else await carryOutTwice(platform)
      for (const each of expected.announced) expected.comeIn(each.portfolio, each.amount)
      Object.assign(expected, { announced: [], payments: [] })
      return true
  }
}

const total = (values: (string | number)[]) => values.reduce<number>((sum, value) => sum + Number(value), 0)

const checkPortfolio = async (client: Client, each: Portfolio) => {
  const holdings = (await client.get(`/portfolios/${each.id}/securities/`)).body || []
  const value = total(holdings.map((holding: PortfolioSecurity) => holding.value))
  const cash = [each.safe_withdrawable_cash, each.unsettled_cash, each.pending_orders_cash]
  for (const text of [...cash, each.available_securities_value, each.current_balance]) {
    expect(Number(text)).toBeGreaterThanOrEqual(0)
  }
  expect(total(cash).toFixed(2)).toBe(each.total_cash)
  expect(value).toBeCloseTo(Number(each.available_securities_value), 6)
  expect(pence(each.current_balance)).toBe(Math.round((total(cash) + value) * 100 + 1e-6))
  if (value)
    expect(total(holdings.map((holding: PortfolioSecurity) => holding.current_weight))).toBeCloseTo(100, 6)
  if (pence(each.current_balance)) {
    const shares = holdings.map((holding: PortfolioSecurity) => holding.current_weight_from_capital_balance)
    expect(total([...shares, ...each.goal_cash.map((line) => line.amount)])).toBeCloseTo(100, 6)
  }

  expect(each.capital_balance).toBe(each.contributions?.total)
  const gained = pence(each.current_balance) - pence(each.capital_balance)
  expect(pence(each.stats?.max?.return_money)).toBe(gained)
  const { body: performance } = await client.get(`/history/performance/${each.id}/`)
  expect(performance.at(-1)?.balance).toBe(each.first_topup ? each.current_balance : undefined)
}

const START: Record<number, number> = {}

const paidInto = (portfolios: Portfolio[], wrapper: string) =>
  total(
    portfolios
      .filter((each) => each.regulatory_type === wrapper)
      .map((each) => pence(each.capital_balance) - (START[each.id] ?? 0)),
  )

test('whatever the client does, every figure follows the money rules', async () => {
  const before = openPlatform().as('anna')
  const { body: allowancesBefore } = await before.get('/allowances/')
  for (const each of (await before.get('/portfolios/')).body) START[each.id] = pence(each.capital_balance)

  await fc.assert(
    fc.asyncProperty(fc.array(command, { minLength: 1, maxLength: 14 }), async (steps) => {
      const platform = openPlatform()
      const client = platform.as('anna')
      const expected = new Expected()
      let { body: earlier } = await client.get('/portfolios/')
      for (const step of steps) {
        const isDone = await carryOut(platform, client, expected, step)
        const { body: portfolios } = await client.get('/portfolios/')
        if (!isDone) expect(portfolios).toEqual(earlier)
        earlier = portfolios

        const touched =
          'portfolio' in step ? [step.portfolio, 'payer' in step ? step.payer : null] : PORTFOLIOS
        for (const each of portfolios) {
          if (touched.includes(each.id)) await checkPortfolio(client, each)
          expect([each.id, pence(each.capital_balance), pence(each.pending_hmrc_cash)]).toEqual([
            each.id,
            (START[each.id] ?? 0) + (expected.paidIn[each.id] ?? 0),
            expected.relief[each.id] ?? 0,
          ])
        }
        const balance = total(portfolios.map((each: Portfolio) => pence(each.current_balance)))
        expect(Math.abs(balance - expected.balance)).toBeLessThanOrEqual(expected.sales)

        const { body: allowances } = await client.get('/allowances/')
        const isaLeft = pence(allowancesBefore.isa.remaining_allowance) - paidInto(portfolios, 'ISA')
        expect(pence(allowances.isa.remaining_allowance)).toBe(Math.max(0, isaLeft))
        expect(pence(allowances.sipp.topups_contribution)).toBe(
          pence(allowancesBefore.sipp.topups_contribution) + paidInto(portfolios, 'SIPP'),
        )
      }

      // Once everything has settled, the books of a portfolio show its cash.
      await carryOut(platform, client, expected, { do: 'settle' })
      for (const id of PORTFOLIOS) {
        const { body: books } = await client.get(`/transactions/?portfolio_id=${id}`)
        const { body: settled } = await client.get(`/portfolios/${id}/`)
        expect([id, books.total]).toEqual([id, settled.total_cash])
      }
    }),
    {
      numRuns: 40,
      examples: [
        // Chance seldom cancels an order that another portfolio has paid for.
        [
          [
            { do: 'buy', portfolio: 24, payer: 3, amount: 12_345, security: 1 },
            { do: 'sell', portfolio: 24, amount: 5_000, security: 1 },
            { do: 'cancel', portfolio: 24 },
          ],
        ],
      ],
    },
  )
})
