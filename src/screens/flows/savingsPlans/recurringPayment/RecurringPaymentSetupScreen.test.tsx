import { screen } from '@testing-library/react-native'
import type { QuickStart } from '@/api'
import { PortfolioActions } from '@/store'
import { setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

test.each<[string, Partial<QuickStart>, string]>([
  ['the amount of a planned savings plan', { frequency: 'MONTHLY', day_of_month: 10 }, '200'],
  ['no lump sum, which was to be paid once', { frequency: null }, ''],
])('the form offers %s', async (_, plan, amount) => {
  await app.logIn()
  const quickStart = { ...plan, portfolio_id: 12, amount: '200', status: 'ACTIVE' } as QuickStart
  app.store.dispatch(PortfolioActions.setPortfolioQuickStart({ portfolioId: 12, quickStart }))
  await renderScreen(app.store, 'RecurringPaymentSetupScreen', { portfolioId: 12 })
  expect(screen.getByLabelText('Amount').props.value).toBe(amount)
})
