import type { Portfolio } from '@/api'
import { aPortfolio, aPortfolioSecurity } from '@/testing'
import { getSortedPortfolioList, sortHoldings } from './sorting'

const place = (position: number | null, regulatory_type_position: number | null = null) => ({
  display: { is_hidden: false, position, regulatory_type_position },
})

// Titles are given in the expected order.
it.each<[string, Partial<Portfolio>[], string]>([
  [
    'by wrapper and kind until the client arranges them',
    [
      { title: '3', regulatory_type: 'ISA', manage_type: 'MANAGED' },
      { title: '1', regulatory_type: 'GIA', manage_type: 'DIY' },
      { title: '2', regulatory_type: 'ISA', manage_type: 'CASH' },
      { title: '4', regulatory_type: 'SIPP', manage_type: 'MANAGED' },
    ],
    '1234',
  ],
  [
    'within a wrapper as arranged, unplaced ones last and by kind',
    [
      { title: '4', manage_type: 'DIY', ...place(null) },
      { title: '3', manage_type: 'MANAGED', ...place(null) },
      { title: '2', manage_type: 'CASH', ...place(1) },
      { title: '1', manage_type: 'DIY', ...place(0) },
    ],
    '1234',
  ],
  [
    'wrappers as arranged, whatever the place of each portfolio in them',
    [
      { title: '3', regulatory_type: 'GIA', ...place(0, 2) },
      { title: '1', regulatory_type: 'SIPP', ...place(7, 0) },
      { title: '2', regulatory_type: 'ISA', ...place(5, 1) },
    ],
    '123',
  ],
  [
    'each wrapper in one piece, though one portfolio of it lacks its place',
    [
      { title: '3', regulatory_type: 'GIA', ...place(0, 1) },
      { title: '2', regulatory_type: 'ISA', ...place(null, null) },
      { title: '1', regulatory_type: 'ISA', ...place(0, 0) },
    ],
    '123',
  ],
])('sorts portfolios %s', (_, fields, titles) => {
  const portfolios = Object.freeze(fields.map((field) => aPortfolio(field))) as Portfolio[]
  const sorted = getSortedPortfolioList(portfolios)
  expect(sorted.map(({ title }) => title).join('')).toBe(titles)
})

it('sorts holdings by exact target, then value, then those without a target', () => {
  const holdings = [
    aPortfolioSecurity({ security_id: 5, target_weight: '0', value: '1.00' }),
    aPortfolioSecurity({ security_id: 4, target_weight: null, value: '1.00' }),
    aPortfolioSecurity({ security_id: 3, target_weight: null, value: '10.00' }),
    aPortfolioSecurity({ security_id: 2, target_weight: '9.5', value: '2.00' }),
    aPortfolioSecurity({ security_id: 1, target_weight: '40', value: '2.00' }),
  ]
  expect(
    sortHoldings(Object.freeze(holdings) as typeof holdings).map((holding) => holding.security_id),
  ).toEqual([1, 2, 3, 4, 5])
})
