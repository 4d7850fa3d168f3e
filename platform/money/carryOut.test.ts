/** @jest-environment node */
import type { Portfolio, PortfolioSecurity } from '../../src/api/records/portfolio'
import { openPlatform } from '../testing/openPlatform'

const ROOT = 'http://127.0.0.1'

const open = () => {
  const platform = openPlatform()
  const anna = platform.as('anna')
  const control = (path: string, body: object) => platform.ask(`${ROOT}/__control/${path}`, 'PATCH', body)
  return {
    ...platform,
    anna,
    set: (id: number, values: Partial<Portfolio>) =>
      control('clients/anna@example.com', { portfolios: { [id]: values } }),
    suspend: (id: number) => control('platform', { securities: { [id]: { is_trading_available: false } } }),
    /** The button on the platform's own page. */
    carryOut: () => platform.ask(`${ROOT}/carry-out/`, 'POST'),
    /** Each ETF with its value, and the cash. */
    read: async (id: number) => {
      const { body: holdings } = await anna.get(`/portfolios/${id}/securities/`)
      const { body: portfolio } = await anna.get(`/portfolios/${id}/`)
      const values = (holdings || []).map((each: PortfolioSecurity) => `${each.security_id}:${each.value}`)
      return [...values, portfolio.total_cash].join(' ')
    },
  }
}
type Platform = ReturnType<typeof open>

test('all that waits is done, and after that nothing waits', async () => {
  const { world, anna, carryOut } = open()
  const { body: account } = await anna.post('/bank-accounts/', {
    sort_code: '20-20-20',
    account_number: '11111111',
  })
  const statement = new FormData()
  statement.append('bank_statement', new Blob(['statement'], { type: 'image/jpeg' }), 'statement.jpg')
  await anna.post(`/bank-accounts/${account.id}/files/`, statement)
  await anna.post('/withdrawals/goal/16/', { debit: 123.45 })
  await carryOut()

  expect((await anna.get('/pending_orders/')).body).toEqual([])
  expect((await anna.get('/notifications/panels/?scope=PORTFOLIO')).body).toEqual([])
  const { items } = (await anna.get('/transactions/')).body
  expect(items.filter(({ state }: { state: string }) => state !== 'DONE')).toEqual([])
  const { body: reports } = await anna.get('/reports/')
  expect(reports.filter((report: { is_generated: boolean }) => !report.is_generated)).toEqual([])
  const { body: accounts } = await anna.get('/bank-accounts/')
  expect(accounts.map(({ state }: { state: string }) => state)).toEqual([
    'APPROVED',
    'APPROVED',
    // Nobody has sent its statement.
    'AWAITING_APPROVAL',
    'APPROVED',
  ])

  const before = structuredClone(world.accounts)
  await carryOut()
  expect(world.accounts).toEqual(before)
})

test.each<[string, number, (platform: Platform) => Promise<unknown>, string]>([
  [
    'a first payment follows the preset',
    17,
    ({ anna }) => anna.post('/topups/goal/17/', { credit: 100 }),
    '1:18.00 2:12.00 5:63.00 7:5.00 2.00',
  ],
  [
    'a new risk sells what it leaves out',
    16,
    ({ anna }) => anna.patch('/portfolios/16/', { preset: 10 }),
    '1:3057.60 2:2038.40 104.00',
  ],
  [
    'so does that of a ready-made portfolio, with new money',
    20,
    async ({ anna }) => {
      await anna.patch('/portfolios/20/', { preset: 25 })
      await anna.post('/topups/goal/20/', { credit: 80 })
    },
    '1:646.80 2:431.20 22.00',
  ],
  [
    'AutoInvest leaves its buffer',
    12,
    ({ anna }) => anna.patch('/portfolios/12/', { min_autoinvest_amount: 25 }),
    '1:598.10 2:570.2178 3:291.25 25.00',
  ],
  ['a suspended ETF is left alone', 12, ({ suspend }) => suspend(1), '1:508.10 2:646.8778 3:329.59 0.00'],
  [
    'less than a pound buys nothing',
    12,
    ({ anna }) => anna.patch('/portfolios/12/', { min_autoinvest_amount: 249.01 }),
    '1:508.10 2:480.2178 3:246.25 250.00',
  ],
  [
    'a portfolio that still waits for its client’s approval keeps its cash',
    17,
    async ({ anna, set }) => {
      await set(17, { state: 'COMPLETED' })
      await anna.post('/topups/goal/17/', { credit: 100 })
    },
    '100.00',
  ],
  ['without AutoInvest cash stays', 24, async () => {}, '1:2500.00 1500.00'],
])('%s', async (_, id, act, expected) => {
  const platform = open()
  await act(platform)
  await platform.carryOut()
  expect(await platform.read(id)).toBe(expected)
})
