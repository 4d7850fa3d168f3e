import { render, screen } from '@testing-library/react-native'
import type { Client, QuickStart } from '@/api'
import { ClientActions, PortfolioActions, RecurringPaymentActions } from '@/store'
import { aClient, setUpApp, withStore } from '@/testing'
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
