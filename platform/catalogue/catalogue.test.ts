/** @jest-environment node */
import type { Portfolio, PortfolioSecurity } from '../../src/api/records/portfolio'
import type { Breakdown } from '../../src/api/records/securities'
import { percentOf, roundHalfUp } from '../../src/services/decimal'
import { findSecurity } from '../find'
import { openPlatform } from '../testing/openPlatform'

interface Weighed {
  actual_weight: string
  target_weight: string | null
}

const sumOf = (weights: (string | number | null)[]) =>
  weights.reduce<number>((total, weight) => total + Number(weight), 0)
const actualOf = (slices: Weighed[]) => sumOf(slices.map(({ actual_weight }) => actual_weight))

/** In pence, as the app shows them. */
const pence = (pounds?: string | number) => Math.round(100 * Number(roundHalfUp(pounds, 2)))

test.each(['anna', 'ben', 'olive', 'tara', 'erin'])(
  'what %s owns adds up to the penny, whichever way it is looked through',
  async (name) => {
    const client = openPlatform().as(name)
    const { body: stats } = await client.get('/client/stats/')
    const { body: portfolios } = await client.get('/portfolios/')
    const subjects = portfolios
      .filter(({ current_balance }: Portfolio) => Number(current_balance) > 0)
      .map(({ id, current_balance }: Portfolio) => [`?portfolio_id=${id}`, current_balance])
    for (const [query, balance] of [['', stats.current_balance], ...subjects]) {
      const { body } = await client.get(`/analytics/full/${query}`)
      const types: Breakdown['equity_types'] = body.equity_types
      const worthOf = (slices: { actual_weight: string }[]) =>
        sumOf(slices.map(({ actual_weight }) => pence(percentOf(actual_weight, body.total_value))))
      const stocks = pence(types.STOCK?.value)
      expect({
        query,
        total: body.total_value,
        classes: sumOf(Object.values(types).map(({ value }) => pence(value))),
        equities: worthOf(body.equities),
        regions: worthOf(body.regions),
        sectors: worthOf(body.sectors),
      }).toEqual({
        query,
        total: balance,
        classes: pence(balance),
        equities: pence(balance) - pence(types.CASH?.value),
        regions: stocks,
        sectors: stocks,
      })
    }
  },
)

test('an asset class has the same share on a portfolio’s page and in its analytics', async () => {
  const { world, as } = openPlatform()
  const anna = as('anna')
  const { body: portfolios }: { body: Portfolio[] } = await anna.get('/portfolios/')
  for (const { id, goal_cash } of portfolios) {
    const { body: holdings } = await anna.get(`/portfolios/${id}/securities/`)
    const shareOf = (type: string) => {
      if (type === 'CASH') return sumOf(goal_cash.map(({ amount }) => amount))
      const held = ((holdings || []) as PortfolioSecurity[]).filter(
        ({ security_id }) => findSecurity(world, security_id)?.type === type,
      )
      return sumOf(held.map((each) => each.current_weight_from_capital_balance))
    }
    const { body } = await anna.get(`/analytics/full/?portfolio_id=${id}`)
    for (const [type, { actual_weight }] of Object.entries<Weighed>(body.equity_types ?? {}))
      expect([id, type, shareOf(type).toFixed(2)]).toEqual([id, type, Number(actual_weight).toFixed(2)])
  }
})

test('a company weighs as much as the funds that hold it', async () => {
  const anna = openPlatform().as('anna')
  // Of the three funds of portfolio 12 the first holds companies 8 to 27, the second 15 to 34, the third 22 to 41.
  const { body: holdings } = await anna.get('/portfolios/12/securities/')
  const shares = holdings.map((each: Record<string, string>) =>
    Number(each.current_weight_from_capital_balance),
  )
  const { body } = await anna.get('/analytics/by_type/HOLDING/20/?portfolio_id=12')
  expect(body).toMatchObject({
    name: 'Cobre Altavera',
    region_name: 'Emerging markets',
    sector_name: 'Materials',
    total_value: '1484.57',
    target_weight: '3.84',
  })
  expect(Object.keys(body.portfolios)).toEqual(['12'])
  expect(body.portfolios[12].map(({ id }: { id: number }) => id)).toEqual([1, 2])
  // This security is the thirteenth of the first fund and the sixth of the second.
  expect(Number(body.actual_weight)).toBeCloseTo(0.036 * shares[0] + 0.06 * shares[1], 2)

  const { body: everywhere } = await anna.get('/analytics/by_type/HOLDING/20/')
  expect(everywhere).toMatchObject({ total_value: '29365.42' })
  expect(everywhere).not.toHaveProperty('target_weight')
  expect(Object.keys(everywhere.portfolios).length).toBeGreaterThan(5)
  expect(actualOf(Object.values<Weighed[]>(everywhere.portfolios).flat())).toBeCloseTo(
    Number(everywhere.actual_weight),
    2,
  )
})

test('a draft is weighed against what is saved', async () => {
  const anna = openPlatform().as('anna')
  const draft = [
    { security_id: 1, weight: 60 },
    { security_id: 5, weight: 40 },
  ]
  const { body: alone } = await anna.post('/analytics/by_securities/', draft)
  expect(sumOf(alone.equities.map((each: Weighed) => each.target_weight))).toBeCloseTo(100, 2)
  expect(alone.equities[0]).not.toHaveProperty('current_target_weight')

  const { body } = await anna.post('/analytics/by_securities/by_type/HOLDING/20/?portfolio_id=12', draft)
  expect(body).toMatchObject({ current_target_weight: '3.84', target_weight: '2.16' })
})

test('the price of an ETF ends where it stands, and its figures come from its history', async () => {
  const anna = openPlatform().as('anna')
  for (const id of [1, 5, 10]) {
    const { body: security } = await anna.get(`/securities/${id}/`)
    const { body } = await anna.get(`/securities/${id}/history/`)
    const { daily } = body.history
    const last = daily.at(-1)
    expect(last).toEqual({ date: '2026-03-02', share_price: security.share_price })
    const aYearAgo = daily.find(({ date }: { date: string }) => date === '2025-03-02')
    expect(body.stats.year.return_money).toBe((last.share_price - aYearAgo.share_price).toFixed(2))

    const { body: returns } = await anna.get(`/securities/${id}/total-returns/`)
    for (const period of ['week', 'month', 'six_months', 'year', 'max']) {
      const points = returns.history[period]
      expect(points[0].total_returns).toBe('0.00')
      expect(points.at(-1)).toEqual({
        date: '2026-03-02',
        total_returns: returns.stats[period].return_money,
      })
    }
  }
})

test('a preset has grown each year by its yearly return', async () => {
  const anna = openPlatform().as('anna')
  const { body: presets } = await anna.get('/portfolio/set/')
  for (const { id, twr } of presets) {
    const { body: points } = await anna.get(`/history/preset-performance/${id}/`)
    expect(points[0]).toEqual({ value_date: '2004-03-01', balance: '10000.00' })
    expect(points.at(-1).value_date).toBe('2026-03-01')
    expect(100 * ((points.at(-1).balance / 10_000) ** (1 / 22) - 1)).toBeCloseTo(Number(twr), 2)
  }
})

test('a projection opens like a fan from the deposits', async () => {
  const query = 'initial_deposit=1000&one_off_payment=&monthly_deposit=0&preset=10'
  const { body } = await openPlatform().as('anna').get(`/projections/growth/?${query}`)
  const ends = ['5', '25', 'contributions', '95'].map((line) => body.data[line].at(-1).y)
  expect(Object.values<{ y: number }[]>(body.data).map(([start]) => start?.y)).toEqual(Array(5).fill(1000))
  expect(body.data[5].at(-1)).toEqual({ x: 10, y: 2367.36 })
  expect(ends).toEqual([...ends].sort((a, b) => b - a))
  expect([body.min_y, body.max_y]).toEqual([ends.at(-1), ends[0]])
})

test.each([
  ['', 24],
  ['?search=', 23],
  ['?search=nlwd', 1],
  ['?search=ie00seed000', 9],
  ['?collection_id=7&ordering=-ter', [8, 1, 3, 5]],
  ['?collection_id=7&ordering=estimated_yield', [1, 5, 8, 3]],
  ['?asset_class=BOND&asset_class=ALTERNATIVE', [5, 6, 7, 8]],
  ['?provider=Featured partners', [1, 2, 6]],
  ['?provider=Independent&hedged=false', [9]],
  ['?esg=true', [1, 9]],
  ['?hedged=true&dividends_type=ACCUMULATING', [4, 6]],
])('the ETF range answers %p', async (query, expected) => {
  const { body } = await openPlatform().as('anna').get(`/securities/${query}`)
  const ids = body.map(({ id }: { id: number }) => id)
  expect(typeof expected === 'number' ? ids.length : ids).toEqual(expected)
})

test('the ETF looked at last comes first in a list of ten', async () => {
  const anna = openPlatform().as('anna')
  for (const id of [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 5]) await anna.post(`/securities/${id}/view/`)
  expect((await anna.get('/securities/recently_viewed/')).body).toEqual({
    securities_ids: [5, 12, 11, 9, 8, 7, 6, 4, 3, 2],
  })
})

test('a shared outline tells the targets, never the money', async () => {
  const anna = openPlatform().as('anna')
  await anna.patch('/portfolio/13/share/', { is_enabled: true })
  await anna.patch('/portfolio/13/share/', { title: 'My mix', description: 'Mostly British' })
  const { body } = await anna.get('/portfolio/13/sharing_data/')
  expect(body).toMatchObject({
    title: 'My mix',
    description: 'Mostly British',
    securities: [{ target_weight: '60.00' }, { target_weight: '40.00' }],
    equity_types: { STOCK: '60.00', BOND: '40.00', ALTERNATIVE: '0.00' },
  })
  expect((await anna.get('/portfolios/13/')).body).toMatchObject({ title: 'Income mix' })
  expect((await anna.get('/portfolios/13/')).body.share_url).toContain('/shared/')
  await anna.patch('/portfolio/13/share/', { is_enabled: false })
  expect((await anna.get('/portfolios/13/')).body.share_url).toBeUndefined()
})
