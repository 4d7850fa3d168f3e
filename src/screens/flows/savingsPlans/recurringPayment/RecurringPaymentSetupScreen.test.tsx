import { fireEvent, screen } from '@testing-library/react-native'
import type { QuickStart } from '@/api'
import { PortfolioActions } from '@/store'
import { setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

const openWith = async (plan: object) => {
  await app.logIn()
  const quickStart = { portfolio_id: 12, amount: '200', status: 'ACTIVE', ...plan } as QuickStart
  app.store.dispatch(PortfolioActions.setPortfolioQuickStart({ portfolioId: 12, quickStart }))
  await renderScreen(app.store, 'RecurringPaymentSetupScreen', { portfolioId: 12 })
}

test.each<[string, Partial<QuickStart>, string]>([
  ['the amount of a planned savings plan', { frequency: 'MONTHLY', day_of_month: 10 }, '200'],
  ['no lump sum, which was to be paid once', { frequency: null }, ''],
])('the form offers %s', async (_, plan, amount) => {
  await openWith(plan)
  expect(screen.getByLabelText('Amount').props.value).toBe(amount)
})

test.each([
  ['a frequency', { frequency: 'QUARTERLY', start_day_week: 1 }],
  ['a weekday', { frequency: 'WEEKLY', start_day_week: 6 }],
])('%s that the form can’t show has to be chosen anew', async (_, plan) => {
  await openWith(plan)
  fireEvent.press(screen.getByText('Continue'))
  expect(await screen.findByHintText('This field is required')).toBeOnTheScreen()
})
