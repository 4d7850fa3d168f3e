/** @jest-environment node */
import type { PerformancePoint, PortfolioSecurity, TradeEvent } from '../../src/api/records/portfolio'
import { addDays, londonDay } from '../days'
import { openPlatform } from '../testing/openPlatform'

const PERIODS = ['week', 'month', 'six_months', 'year', 'max'] as const
/**
 * Days on which date sums tend to go wrong: the end of a month, both sides of the start of a tax
 * year on 6 April, and a leap day.
 */
const DAYS = ['2026-01-31', '2026-04-05', '2026-04-06', '2026-05-16', '2026-07-20', '2028-02-29']

/**
 * Whole pence can be compared exactly, which sums of decimal fractions can't. A missing amount
 * becomes NaN, so it fails a comparison instead of passing for 0.
 */
const pence = (text: unknown) => Math.round(Number(text) * 100)
const total = (texts: unknown[]) => texts.reduce<number>((sum, text) => sum + pence(text), 0)

/**
 * The platform lists the newest first; the result is turned round to read from the first payment
 * on.
 */
const paymentsOf = async (today: string, id: number) => {
  const { body } = await openPlatform(today).as('anna').get(`/transactions/?portfolio_id=${id}&types=topup`)
  return body.items
    .map((each: Record<string, string>) => `${londonDay(each.created!)} ${each.credit}`)
    .reverse()
}

// The last payment is 40 days back, on 10 June. Of the 150.00 in the general portfolio at most
// 90.00 may come monthly: five times 20.00 is too much, five times 10.00 fits, and 100.00 is left
// for the first day. The pension puts half of its 3600.00 into the three months since 6 April,
// 600.00 each.
test.each([
  [
    'a general portfolio',
    25,
    ['2026-01-20 100.00', ...[2, 3, 4, 5, 6].map((month) => `2026-0${month}-10 10.00`)],
  ],
  ['a pension', 24, ['2025-07-20 1800.00', '2026-04-10 600.00', '2026-05-10 600.00', '2026-06-10 600.00']],
])('%s was paid into month by month', async (_, id, payments) => {
  expect(await paymentsOf('2026-07-20', id)).toEqual(payments)
})

// On 15 May the last payment, 40 days back, falls on 5 April and so in the old tax year: both
// allowances are whole. A day later it falls on 6 April and uses up a part of the new ones.
test.each([
  ['2026-04-05', '16690.00', '53500.00'],
  ['2026-05-15', '20000.00', '60000.00'],
  ['2026-05-16', '17190.00', '53500.00'],
  ['2026-12-26', '16690.00', '53500.00'],
])('on %s the allowances left are %s and %s', async (today, isa, sipp) => {
  const { body } = await openPlatform(today).as('anna').get('/allowances/')
  expect([body.isa.remaining_allowance, body.sipp.remaining_allowance]).toEqual([isa, sipp])
})

test.each(DAYS)('on %s every return has had bad days, and is that of its ETFs together', async (today) => {
  const anna = openPlatform(today).as('anna')
  for (const id of [12, 13, 14, 15, 16, 18, 19, 20, 24, 25]) {
    const { body: portfolio } = await anna.get(`/portfolios/${id}/`)
    const { body: balances } = await anna.get(`/history/performance/${id}/`)
    const { body: paidIn } = await anna.get(`/history/contributions/${id}/`)
    const returns: number[] = balances.map(
      ({ balance }: PerformancePoint, place: number) => pence(balance) - pence(paidIn[place].contributions),
    )
    // On the first day there is only the payment itself, so nothing can have been gained.
    expect(returns[0]).toBe(0)
    expect(Math.min(...returns)).toBeLessThan(0)
    // The history has one point a day, so the eighth from the end is a week before the last.
    expect(pence(portfolio.stats.week.return_money)).toBe(returns.at(-1)! - returns.at(-8)!)

    const holdings: PortfolioSecurity[] = (await anna.get(`/portfolios/${id}/securities/`)).body
    for (const period of PERIODS) {
      const together = total(holdings.map(({ stats }) => stats?.[period]?.return_money))
      // The id and the period are part of the comparison so that a failure names them.
      expect([id, period, together]).toEqual([id, period, pence(portfolio.stats[period].return_money)])
    }
  }
})

test('on no day of a year has a portfolio spent cash that it did not have', () => {
  // Steps of 17 days try 22 days spread over the year, without a new platform for each day.
  for (let day = 0; day < 366; day += 17) {
    for (const { money } of openPlatform(addDays('2026-01-01', day)).world.accounts) {
      const cash: Record<number, number> = {}
      const records = money.transactions.map(({ record }) => record)
      // The entries have to be in order of time before the filter, which keeps a running balance
      // for each portfolio and lets through those that take it below zero.
      const overdrawn = records
        .sort((first, second) => first.created.localeCompare(second.created))
        .filter(({ goal, credit, debit }) => {
          cash[goal] = (cash[goal] ?? 0) + pence(credit) - pence(debit)
          return cash[goal] < 0
        })
      expect(overdrawn).toEqual([])
    }
  }
})

test('some ETFs have gained and some lost, and a sale leaves the past as it was', async () => {
  const anna = openPlatform().as('anna')
  const gains = async () =>
    (await anna.get('/portfolios/12/securities/')).body.map(({ stats }: PortfolioSecurity) =>
      pence(stats?.max?.return_money),
    )
  const [world, emerging, british] = await gains()
  expect([world, emerging].map(Math.sign)).toEqual([1, -1])

  const { body: before } = await anna.get('/history/performance/12/')
  const sale = { portfolio_id: 12, type: 'SELL', security_id: 1, amount: '508.10' }
  await anna.post(`/pending_orders/${(await anna.post('/pending_orders/', sale)).body.id}/submit/`)
  // The ETF that was sold shows no gain any more, while the other two keep theirs.
  expect(await gains()).toEqual([0, emerging, british])
  expect((await anna.get('/history/performance/12/')).body).toEqual(before)
})

test('an ETF was bought two days after each payment, at the price of that day', async () => {
  const anna = openPlatform('2026-07-20').as('anna')
  const events: TradeEvent[] = (await anna.get('/portfolios/24/securities/1/events/')).body
  // The payments of the pension, on 20 July and the 10th of April, May and June, each two days on.
  expect(events.map(({ date }) => date)).toEqual(['2025-07-22', '2026-04-12', '2026-05-12', '2026-06-12'])
  const { body } = await anna.get('/securities/1/history/')
  for (const { date, data } of events)
    expect(body.history.daily).toContainEqual({ date, share_price: data.price })
})

// An ETF pays in the months whose number divides by its interval: every three months gives March,
// June, September and December, every six gives June and December.
test.each([
  [12, 1, ['03', '06', '09', '12']],
  [12, 2, []],
  [12, 3, ['06', '12']],
  [13, 5, ['01', '02', '03', '04', '05', '06', '07', '08', '09', '10', '11', '12']],
])('in portfolio %d ETF %d pays in its months', async (id, securityId, months) => {
  const { body } = await openPlatform().as('anna').get(`/history/income/${id}/security/${securityId}/`)
  const days = Object.values<{ date: string }>(body)
    .map(({ date }) => date)
    .filter((day) => day.startsWith('2025'))
  expect(days).toEqual(months.map((month) => `2025-${month}-15`))
})

test('bonds move less than shares', async () => {
  const anna = openPlatform().as('anna')
  const swingOf = async (id: number) => {
    const { daily } = (await anna.get(`/securities/${id}/history/`)).body.history
    const prices: number[] = daily.map(({ share_price }: { share_price: string }) => Number(share_price))
    // Adds up the size of each daily change, up or down: from 100 to 101 counts as 0.01. As the
    // first price is cut off, `place` points to the day before in the full list.
    return prices.slice(1).reduce((sum, price, place) => sum + Math.abs(price / prices[place]! - 1), 0)
  }
  expect(await swingOf(1)).toBeGreaterThan(2 * (await swingOf(5)))
})
