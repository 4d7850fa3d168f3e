import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ScreenProps, TunnelsRoutes } from '@/services'
import { BankAccountActions, ClientActions, PortfolioActions } from '@/store'
import { aBankAccount, aClient, aPortfolio, setUpApp, watchRequests, withStore } from '@/testing'
import { ISALimitScreen } from './ISALimitScreen'
import { WithdrawFundsScreen } from './WithdrawFundsScreen'

const mockReport = jest.fn()
jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), { useFlowReport: { value: () => mockReport } }),
)

const portfolio = aPortfolio({
  id: 25,
  manage_type: 'MANAGED',
  preset_recommended: null,
  withdrawable_cash: '150.10',
})
const given = <Name extends keyof TunnelsRoutes>(params: TunnelsRoutes[Name]) =>
  ({ route: { params } }) as ScreenProps<Name>

const app = setUpApp()
const finishRequests = watchRequests()
beforeEach(async () => {
  mockReport.mockClear()
  await app.reset()
  await app.logIn()
  app.store.dispatch(ClientActions.setClient({ client: aClient({ state: 'APPROVED' }) }))
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [portfolio] }))
  app.store.dispatch(BankAccountActions.setBankAccounts({ accounts: [aBankAccount({ is_nominated: true })] }))
})

const expectAllToLeave = async () => {
  expect(screen.getByText('Your whole available balance of £150.10 will be withdrawn')).toBeTruthy()
  fireEvent.press(screen.getByText('Withdraw'))
  await waitFor(() => expect(mockReport).toHaveBeenCalledWith('confirm', { portfolioId: 25 }), {
    timeout: 20_000,
  })
  await act(finishRequests)
  const sent = (await app.takeRequests()).filter(({ path }) => path === '/withdrawals/goal/25/')
  expect(sent.map(({ body }) => body)).toEqual([{ debit: '150.10' }])
}

test('the field of a portfolio that leaves as a whole is fixed to its balance', async () => {
  render(<WithdrawFundsScreen {...given<'WithdrawFundsScreen'>({ portfolioId: 25 })} />, {
    wrapper: withStore(app.store),
  })
  expect(screen.getByDisplayValue('150.10').props.editable).toBe(false)
  await expectAllToLeave()
}, 60_000)

test('the word on the ISA limit names the sum that leaves, whichever it was given', async () => {
  render(<ISALimitScreen {...given<'ISALimitScreen'>({ portfolioId: 25, debit: '50' })} />, {
    wrapper: withStore(app.store),
  })
  expect(screen.getByText(/withdrawing £150\.10 will not increase/)).toBeTruthy()
  await expectAllToLeave()
}, 60_000)
