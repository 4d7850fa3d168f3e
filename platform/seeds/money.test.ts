/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'

// Id, balance, paid in, cash, value of the ETFs and how many there are.
const ANNA: [number, string, string, string, string, number][] = [
  [3, '2000.00', '2000.00', '2000.00', '0.00', 0],
  [4, '120.00', '120.00', '120.00', '0.00', 0],
  [5, '800.00', '800.00', '800.00', '0.00', 0],
  [12, '1484.57', '1400.00', '250.00', '1234.5678', 3],
  [13, '1090.00', '1000.00', '90.00', '1000.00', 2],
  [14, '2300.50', '2200.00', '300.50', '2000.00', 21],
  [15, '1700.25', '1600.00', '350.25', '1350.00', 2],
  [16, '5200.00', '4800.00', '104.00', '5096.00', 4],
  [17, '0.00', '0.00', '0.00', '0.00', 0],
  [18, '3100.00', '2900.00', '62.00', '3038.00', 4],
  [19, '6400.00', '6000.00', '128.00', '6272.00', 4],
  [20, '1020.00', '1000.00', '20.40', '999.60', 3],
  [21, '0.00', '0.00', '0.00', '0.00', 0],
  [22, '0.00', '0.00', '0.00', '0.00', 0],
  [23, '0.00', '0.00', '0.00', '0.00', 0],
  [24, '4000.00', '3600.00', '1500.00', '2500.00', 1],
  [25, '150.10', '150.00', '3.02', '147.08', 4],
]

// A balance is cash plus ETFs, rounded to pence: in portfolio 12, 250.00 and 1234.5678 make
// 1484.57.
test('the portfolios of the seeds have the balances that they are known by', async () => {
  const anna = openPlatform().as('anna')
  const { body: portfolios } = await anna.get('/portfolios/')
  const rows = []
  for (const { id, ...portfolio } of portfolios) {
    const { body: holdings } = await anna.get(`/portfolios/${id}/securities/`)
    const { current_balance, capital_balance, total_cash, available_securities_value } = portfolio
    rows.push([id, current_balance, capital_balance, total_cash, available_securities_value, holdings.length])
  }
  // The rows are compared as one list, so a missing portfolio or another order fails as well.
  expect(rows).toEqual(ANNA)
})

test('a client adds up to what the portfolios have', async () => {
  const anna = openPlatform().as('anna')
  const { body } = await anna.get('/client/stats/')
  // The sum of the balances in ANNA. Less the 27570.00 paid in, it leaves the return of 1795.42
  // below.
  expect(body.current_balance).toBe('29365.42')
  expect(body.periods.max.return_money).toBe('1795.42')
})

test('on any day of the year the books of every client end with the cash that is there', () => {
  for (const today of ['2026-01-01', '2026-02-28', '2026-04-06', '2026-05-15', '2028-02-29']) {
    for (const { money } of openPlatform(today).world.accounts) {
      for (const { settings, settled, unsettled, inOrders } of money.portfolios) {
        // Entries that aren't DONE stay out, such as the 500.00 still on the way to portfolio 3.
        const booked = money.transactions
          .filter(({ record }) => record.goal === settings.id && record.state === 'DONE')
          .reduce((sum, { record }) => sum + Number(record.credit) - Number(record.debit), 0)
        // Cash in orders counts as still there, because no purchase has been booked for it yet.
        // The state holds ten-thousandths of a pound, hence the division.
        expect([today, settings.id, booked.toFixed(2)]).toEqual([
          today,
          settings.id,
          ((settled + unsettled + inOrders) / 10_000).toFixed(2),
        ])
      }
    }
  }
})

test('a month costs a twelfth of 0.25% where there is a preset, and nothing elsewhere', async () => {
  const anna = openPlatform().as('anna')
  const { body: portfolios } = await anna.get('/portfolios/')
  for (const { id, preset } of portfolios) {
    const { body: fees } = await anna.get(`/transactions/?types=fee&portfolio_id=${id}`)
    // Portfolio 17 has a preset, but nothing was ever paid into it, so there is nothing to charge.
    expect([id, fees.items.length > 0]).toEqual([id, Boolean(preset) && id !== 17])
    const { body: history } = await anna.get(`/history/performance/${id}/`)
    for (const { created, debit } of fees.items) {
      // Fees are booked at 08:00 in London, which is the same day in UTC in summer and winter, so
      // the first ten characters give the day to look up.
      const { balance } = history.find(({ date }: { date: string }) => date === created.slice(0, 10))
      // Close, not equal, because the fee was rounded to pence. A balance of 1200.00 costs 0.25 a
      // month.
      expect(Number(debit)).toBeCloseTo((balance * 0.0025) / 12, 2)
    }
  }
})

test('a history leads from the first payment to the balance of today', async () => {
  const anna = openPlatform('2026-03-02').as('anna')
  const { body: performance } = await anna.get('/history/performance/12/')
  const { body: contributions } = await anna.get('/history/contributions/12/')
  // Of 1400.00 paid in, 23 monthly payments of 25.00 make 575.00, and the first one is the
  // remaining 825.00.
  expect(performance[0]).toEqual({ date: '2024-03-02', balance: '825.00' })
  expect(performance.at(-1)).toEqual({ date: '2026-03-02', balance: '1484.57' })
  expect(contributions.at(-1)).toEqual({ date: '2026-03-02', contributions: '1400.00' })
  // Both lists need the same days, since a return is worked out by taking the points at the same
  // place.
  expect(contributions.map(({ date }: { date: string }) => date)).toEqual(
    performance.map(({ date }: { date: string }) => date),
  )
})

test('the same seed gives the same bytes', async () => {
  // Two platforms built separately, so that equal answers can't come from shared state.
  const [first, second] = [openPlatform(), openPlatform()]
  for (const path of ['/portfolios/', '/transactions/', '/portfolios/14/securities/', '/pending_orders/']) {
    const [one, other] = [await first.as('anna').get(path), await second.as('anna').get(path)]
    expect(one.body).toEqual(other.body)
    // toEqual doesn't look at the order of keys, so the etags are compared as well.
    expect(one.headers.get('etag')).toBe(other.headers.get('etag'))
  }
})
