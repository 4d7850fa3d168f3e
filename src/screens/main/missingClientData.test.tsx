/*
 * Renders three blocks on a store without client data and checks that their titles stay away until
 * the data has arrived. A case holds a title, a component and the actions that stand for the
 * platform's answers. The test presses "Try again", puts the answers in and then expects the title
 * in place of the retry button.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ClientActions, createStore, getLastRefreshTime, PortfolioActions, ReportActions } from '@/store'
import { aClient, aPortfolio, withStore } from '@/testing'
import { TotalBalance } from './dashboard/balance/TotalBalance'
import { CreateReportContent } from './more/reports/create/CreateReportContent'
import { LoginSettingsScreen } from './settings/login/LoginSettingsScreen'

const taxReport = {
  type: 'TAX',
  name: 'Tax report',
  formats: ['PDF' as const],
  is_one_portfolio_allowed: false,
}

test.each([
  ['Total balance', TotalBalance, [ClientActions.setClientStats({ stats: { current_balance: '0.00' } })]],
  ['2-factor authentication', LoginSettingsScreen, [ClientActions.setClient({ client: aClient() })]],
  [
    'Create report',
    () => <CreateReportContent isActive onBack={() => {}} />,
    [
      PortfolioActions.setPortfolios({ portfolios: [aPortfolio()] }),
      ReportActions.setReportTypes({ types: [taxReport] }),
    ],
  ],
])('"%s" is not told before it has been loaded', async (title, Block, answers) => {
  // This storage reads back nothing and drops what is written, so a case can't find data left by
  // another.
  const { store } = await createStore({ readAll: async () => ({}), write: async () => {} })
  render(<Block />, { wrapper: withStore(store) })
  expect(screen.queryByText(title)).toBeNull()

  fireEvent.press(screen.getByText('Try again'))
  // The press starts asynchronous work, and the answers go in only once the store holds a refresh
  // time.
  await waitFor(() => expect(getLastRefreshTime(store.getState())).toBeTruthy())
  act(() => answers.forEach((answer) => void store.dispatch(answer)))
  expect(screen.getByText(title)).toBeTruthy()
  expect(screen.queryByText('Try again')).toBeNull()
})
