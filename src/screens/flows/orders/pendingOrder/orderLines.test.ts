import { aPendingOrder } from '@/testing'
import type { OrderLine } from './orderLines'
import { formatShares, groupLines } from './orderLines'

const line = (id: number, changes: Partial<OrderLine>): OrderLine => ({
  ...aPendingOrder().securities[0]!,
  id,
  ...changes,
})

test('the greatest amounts come first in each group, then the greatest weights', () => {
  const groups = groupLines([
    line(1, { trade_type: 'BUY', amount: '100.00', weight_after: '5' }),
    line(2, { trade_type: 'UNCHANGED', amount: '0.00' }),
    line(3, { trade_type: 'BUY', amount: '250.00', weight_after: '9.5' }),
    line(4, { trade_type: 'BUY', amount: '250', weight_after: '20' }),
    line(5, { trade_type: 'SELL', amount: '1000.00' }),
  ])
  expect(groups.map(({ title, lines }) => [title, ...lines.map(({ id }) => id)])).toEqual([
    ['Buy 3 securities', 4, 3, 1],
    ['Sell 1 security', 5],
    ['Unchanged securities', 2],
  ])
})

test.each([
  ['0.0000', '0'],
  ['-3', '0'],
  ['0.004', '< 0.01'],
  ['0.0100', '0.01'],
  ['1.234', '1.23'],
  ['1.005', '1.01'],
  ['2.5000', '2.5'],
  ['3', '3'],
])('%s shares read "%s"', (quantity, text) => {
  expect(formatShares(quantity)).toBe(text)
})
