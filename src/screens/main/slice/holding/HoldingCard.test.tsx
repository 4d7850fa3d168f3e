import { render, screen } from '@testing-library/react-native'
import type { Portfolio, PortfolioSecurity } from '@/api'
import { createStore, PortfolioActions } from '@/store'
import { aPortfolio, aPortfolioSecurity, withStore } from '@/testing'
import { HoldingCard } from './HoldingCard'

const slice = { portfolioId: 12, securityId: 1 }

const show = async (manage_type: Portfolio['manage_type'], holding?: Partial<PortfolioSecurity>) => {
  const { store } = await createStore()
  const portfolio = aPortfolio({ id: 12, manage_type })
  const securities = holding ? [aPortfolioSecurity({ security_id: 1, ...holding })] : []
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  store.dispatch(PortfolioActions.setPortfoliosSecurities([{ portfolioId: 12, securities }]))
  render(<HoldingCard {...slice} />, { wrapper: withStore(store) })
}

const noStats = { stats: undefined } as unknown as Partial<PortfolioSecurity>

test('a loss has its sign, and shares keep all their decimals', async () => {
  const max = { return_money: '-12.30', return_percent: '-5.6' }
  const stats = { ...aPortfolioSecurity().stats, max }
  await show('DIY', { quantity: '1234.5678', average_price: '75.8', stats })
  for (const text of ['-£12.30 (-5.6%)', '1234.5678', '£75.80']) expect(screen.getByText(text)).toBeVisible()
})

test.each([
  ['DIY', undefined, true],
  ['DIY', noStats, true],
  ['MANAGED', noStats, false],
] as const)('%s: an unknown return', async (manage, holding, isShown) => {
  await show(manage, holding)
  expect(screen.queryByText('£0 (0%)') !== null).toBe(isShown)
  expect(screen.queryByText('Total return') !== null).toBe(isShown)
})

test('who doesn’t pick the ETFs isn’t told at which price they were bought', async () => {
  await show('MANAGED', { average_price: '75.84' })
  expect(screen.queryByText('Average purchase price')).toBeNull()
})
