/*
 * Tests that the forms of a plan hold back while the nominated account is in doubt or not yet
 * verified. The first set loses the answers about the accounts, then lets them through again and
 * retries. The second puts the account's state straight into the store, before and after approval.
 * Both share one app, which each case resets and logs in anew.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import type { ClientBankAccount, QuickStart } from '@/api'
import { useBankAccountIO } from '@/hooks'
import { BankAccountActions, PortfolioActions } from '@/store'
import { aBankAccount, setUpApp, withStore } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

const params = { portfolioId: 12, goal: 12, amount: '50', day_of_month: '5' }

test.each([
  ['the form of a direct debit', 'DirectDebitSetupScreen', 'Continue'],
  ['the check of a direct debit', 'CheckDetailsScreen', 'Confirm details'],
  ['the form of a plan by open banking', 'RecurringPaymentSetupScreen', 'Continue'],
] as const)('%s is shut until the platform has told which account is nominated', async (_, name, button) => {
  await app.reset()
  await app.logIn()
  const io = renderHook(useBankAccountIO, { wrapper: withStore(app.store) }).result.current
  await act(() => io.fetchBankAccountsIO())
  // The platform carries out the change, but its answer is lost, so the app can't tell whether
  // account 2 is nominated now.
  await app.addRule({ path: '/bank-accounts/2/nominate/', status: 0, carryOut: true })
  // Reading the accounts fails as well, and often enough to outlast repeated tries until the rules
  // are removed.
  await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 0, times: 99 })
  await act(() => io.setNominatedBankAccountIO(2))

  await renderScreen(app.store, name, params)
  const retry = await screen.findByText('Try again')
  // Matches the numbers of both accounts, with or without dashes: showing either would be a guess.
  expect(screen.queryByText(/04-?00-?0[45]/)).toBeNull()
  expect(screen.getByRole('button', { name: button })).toBeDisabled()

  await act(app.removeRules)
  fireEvent.press(retry)
  // Only the number ending in 05 will do, which proves that the retry has learnt of the new
  // account.
  await screen.findByText(/04-?00-?05/)
  expect(screen.getByRole('button', { name: button })).toBeEnabled()
})

test.each(['DirectDebitSetupScreen', 'RecurringPaymentSetupScreen'] as const)(
  '%s sets up no plan until the bank account is verified, and no longer asks to wait for that then',
  async (name) => {
    await app.reset()
    await app.logIn()
    const setState = (state: ClientBankAccount['state']) =>
      act(() => {
        const accounts = [aBankAccount({ is_nominated: true, state })]
        app.store.dispatch(BankAccountActions.setBankAccounts({ accounts }))
      })
    // The monthly frequency fills the form, so that the field for the payment day is there to type
    // into.
    const quickStart = { portfolio_id: 12, frequency: 'MONTHLY', status: 'ACTIVE' } as QuickStart
    app.store.dispatch(PortfolioActions.setPortfolioQuickStart({ portfolioId: 12, quickStart }))
    const reports = await renderScreen(app.store, name, params)
    setState('AWAITING_APPROVAL')
    fireEvent.changeText(screen.getByLabelText('Monthly payment day'), '5')
    fireEvent.press(screen.getByRole('checkbox'))
    fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
    const request = await screen.findByText(/once your bank account has been verified/)
    // An empty list means that the press on Continue hasn't led to another screen.
    expect(reports).toEqual([])
    setState('APPROVED')
    // The request must go with the new state alone, without another press.
    expect(request).not.toBeOnTheScreen()
  },
)
