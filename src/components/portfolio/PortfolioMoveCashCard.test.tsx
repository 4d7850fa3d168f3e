import { render, screen } from '@testing-library/react-native'
import { createStore, PortfolioActions } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { PortfolioMoveCashCard } from './PortfolioMoveCashCard'

const cash = { available_to_move_cash: '12.5', available_to_invest_cash: '1000' }

test.each([
  [aPortfolio({ ...cash, manage_type: 'CASH', regulatory_type: 'ISA' }), 'Stocks & Shares ISA', '£12.50'],
  [aPortfolio({ ...cash, manage_type: 'MANAGED' }), 'Managed by Brimvale, General', '£1,000.00'],
  [aPortfolio({ available_to_invest_cash: '0.00' }), 'Self-managed, General', '£0'],
])('what can be used of a portfolio: %#', async (portfolio, type, amount) => {
  const { store } = await createStore()
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  render(<PortfolioMoveCashCard portfolioId={portfolio.id} isVisibleBalance />, { wrapper: withStore(store) })
  for (const text of [portfolio.title!, type, amount]) expect(screen.getByText(text)).toBeTruthy()
})
