import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { BankAccountActions, ClientActions, FeatureActions, getParameters, PortfolioActions } from '@/store'
import { aBankAccount, aClient, aPortfolio, setUpApp, watchRequests } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const portfolio = aPortfolio({
  id: 25,
  manage_type: 'MANAGED',
  preset_recommended: null,
  withdrawable_cash: '150.10',
})

const app = setUpApp()
const finishRequests = watchRequests()
beforeEach(async () => {
  await app.reset()
  await app.logIn()
  app.store.dispatch(ClientActions.setClient({ client: aClient({ state: 'APPROVED' }) }))
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  app.store.dispatch(BankAccountActions.setBankAccounts({ accounts: [aBankAccount({ is_nominated: true })] }))
})

const expectAllToLeave = async (reports: string[]) => {
  expect(screen.getByText('Your whole available balance of £150.10 will be withdrawn')).toBeTruthy()
  fireEvent.press(screen.getByText('Withdraw'))
  await waitFor(() => expect(reports).toEqual(['confirm']))
  expect(getParameters(app.store.getState())).toEqual({ portfolioId: 25 })
  await act(finishRequests)
  const sent = (await app.takeRequests()).filter(({ path }) => path === '/withdrawals/goal/25/')
  expect(sent.map(({ body }) => body)).toEqual([{ debit: 150.1 }])
}

test('the field of a portfolio that leaves as a whole is fixed to its balance', async () => {
  const reports = await renderScreen(app.store, 'WithdrawFundsScreen', { portfolioId: 25 })
  expect(screen.getByDisplayValue('150.10').props.editable).toBe(false)
  await expectAllToLeave(reports)
})

test('the word on the ISA limit names the sum that leaves, whichever it was given', async () => {
  app.store.dispatch(FeatureActions.setFeatures({ features: {} }))
  const reports = await renderScreen(app.store, 'ISALimitScreen', { portfolioId: 25, debit: '50' })
  expect(screen.getByText(/withdrawing £150\.10 will not increase/)).toBeTruthy()
  await expectAllToLeave(reports)
})
