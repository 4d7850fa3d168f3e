/*
 * Checks when buying and selling are possible, for a whole portfolio and for one ETF alone. Each
 * row is judged once per side, and the list of blocking ETFs is compared for buying only.
 */
import { judgeTrading } from './trading'

const on = { id: 1, is_trading_available: true, target_weight: '60' }
const off = { id: 2, is_trading_available: false, target_weight: '40' }
const offAtZero = { ...off, target_weight: '0.00' }
/**
 * Has no trading flag. Within a portfolio it doesn't block either side, but alone it counts as not
 * tradable.
 */
const unknown = { id: 3, target_weight: '40' }

test.each([
  // securities, one ETF alone, buying, selling, ETFs that must be set to 0 first
  [[on, on], false, true, true, []],
  [[on, off], false, true, false, [off]],
  [[on, offAtZero], false, true, false, []],
  [[off, offAtZero], false, false, false, [off]],
  [[on, unknown], false, true, true, []],
  [[], false, false, false, []],
  [[on], true, true, true, []],
  [[unknown], true, false, false, [unknown]],
  [[], true, false, false, []],
])('%j (alone: %s) can be bought: %s, sold: %s', (securities, isAlone, buys, sells, weighted) => {
  const buying = judgeTrading(securities, { isSelling: false, isAlone })
  const selling = judgeTrading(securities, { isSelling: true, isAlone })
  expect([buying.isTradingEnabled, selling.isTradingEnabled]).toEqual([buys, sells])
  expect(buying.noTradingSecuritiesWithWeights).toEqual(weighted)
})
