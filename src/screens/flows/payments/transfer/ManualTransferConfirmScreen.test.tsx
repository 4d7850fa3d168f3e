/*
 * Checks that the confirmation screen finds a payment reference for a portfolio that the store
 * doesn't hold when the screen is rendered.
 */
import { screen } from '@testing-library/react-native'
import { PortfolioApi } from '@/api'
import { learn, PortfolioActions } from '@/store'
import { setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

test('a transfer into a portfolio that was opened elsewhere a moment ago has its reference', async () => {
  await app.logIn()
  const { data } = await PortfolioApi.fetchPortfolio(12)
  await app.store.dispatch(learn(['portfolios']))
  // Emptied after learn has finished, so that its result can't put the portfolio back before
  // rendering.
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [] }))
  await renderScreen(app.store, 'ManualTransferConfirmScreen', { portfolioId: 12, credit: '500' })
  expect(screen.getByText(String(data?.reference))).toBeOnTheScreen()
})
