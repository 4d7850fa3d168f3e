import { render, screen } from '@testing-library/react-native'
import { format } from 'date-fns/format'
import type { Client, OpenBankingPayment, QuickStart } from '@/api'
import {
  ClientActions,
  FeatureActions,
  PanelActions,
  PortfolioActions,
  RecurringPaymentActions,
} from '@/store'
import { aClient, aPanel, aPortfolio, aQuickStart, setUpApp, withStore } from '@/testing'
import { SavingsPlanBanner } from './SavingsPlanBanner'

const app = setUpApp()

// The client's bank offers no open banking, and no plan runs yet.
test.each<[Client['state'], Partial<QuickStart>, string | undefined]>([
  ['APPROVED', { frequency: null }, 'Finish adding a lump sum of £49 →'],
  ['APPROVED', { frequency: 'MONTHLY' }, 'Finish setting up Savings plan of £49 a month →'],
  ['APPROVED', { frequency: 'WEEKLY' }, 'Finish setting up Savings plan'],
  ['COMPLETED', { frequency: 'FORTNIGHT' }, 'Finish setting up Savings plan of £49 every 2 weeks →'],
  ['APPROVED', { frequency: 'MONTHLY', status: 'FINISHED' }, undefined],
])('a client who is %s and has planned %j reads: %s', (state, planned, text) => {
  const quickStart = { portfolio_id: 1, amount: '49.99', status: 'ACTIVE', ...planned } as QuickStart
  app.store.dispatch(ClientActions.setClient({ client: aClient({ state }) }))
  app.store.dispatch(PortfolioActions.setQuickStarts({ quickstarts: [quickStart] }))
  app.store.dispatch(RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] }))
  render(<SavingsPlanBanner portfolioId={1} />, { wrapper: withStore(app.store) })
  if (text) expect(screen.getByText(text)).toBeTruthy()
  else expect(screen.queryByRole('button')).toBeNull()
})

const transfer = aPanel({
  type: 'AWAITING',
  action: { type: 'LINK', link: 'dashboard.portfolio.add-funds.bank-transfer', params: { id: 1 } },
  scope: { type: 'PORTFOLIO', params: { portfolio_id: 1 } },
})

test.each([
  ['is still to be paid', null, 'MAKE_TOPUP', [], 1],
  ['is on its way', null, 'TOPUP_VERIFYING', [], 0],
  ['is on its way from a bank account under review', null, 'BANK_ACCOUNT_AWAITING_APPROVAL', [transfer], 0],
  ['has arrived', '2026-11-19', 'COMPLETED', [], 0],
] as const)('a lump sum that %s', (_, first_topup, state, panels, reminders) => {
  const { dispatch } = app.store
  const quickStart = aQuickStart({ portfolio_id: 1, frequency: null })
  dispatch(FeatureActions.setFeatures({ features: {} }))
  dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 1, first_topup })] }))
  dispatch(PortfolioActions.setPortfolioOnboardingProgress({ portfolioId: 1, onboarding: { state } }))
  dispatch(PortfolioActions.setQuickStarts({ quickstarts: [quickStart] }))
  dispatch(PanelActions.setPanels({ panels: [...panels] }))
  render(<SavingsPlanBanner portfolioId={1} />, { wrapper: withStore(app.store) })
  expect(screen.queryAllByText(/^Finish adding a lump sum/)).toHaveLength(reminders)
})

test.each([
  ['was only agreed today', format(new Date(), 'yyyy-MM-dd'), 1],
  ['has long been paid', '2020-11-19', 0],
])('a plan that %s', (_, valid_from, reminders) => {
  // Never the weekday of today, on which nothing shows.
  const start_day_week = (new Date().getDay() % 5) + 1
  const plan = {
    id: 1,
    portfolio_id: 1,
    frequency: 'WEEKLY',
    start_day_week,
    valid_from,
  } as OpenBankingPayment
  const { dispatch } = app.store
  dispatch(PortfolioActions.setQuickStarts({ quickstarts: [aQuickStart({ portfolio_id: 1 })] }))
  dispatch(RecurringPaymentActions.setDirectDebitSubscriptions({ directDebitSubscriptions: [] }))
  dispatch(RecurringPaymentActions.setOpenBankingPayments({ openBankingPayments: [plan] }))
  render(<SavingsPlanBanner portfolioId={1} />, { wrapper: withStore(app.store) })
  expect(screen.queryAllByText(/before we take your first Savings plan payment/)).toHaveLength(reminders)
})
