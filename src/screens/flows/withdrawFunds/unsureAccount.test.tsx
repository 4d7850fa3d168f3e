import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { useBankAccountIO } from '@/hooks'
import { setUpApp, withStore } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

const patience = { timeout: 20_000 }
const anyAccount = /04-00-0[45]/
const withdraw = () => screen.getByRole('button', { name: 'Withdraw' })

test.each([
  ['has got through', true, /04-00-05/],
  ['never arrived', false, /04-00-04/],
])(
  'after a nomination that %s unseen, no account is named until the platform tells',
  async (_, carryOut, sortCode) => {
    await app.reset()
    await TokenService.login('anna@example.com', 'Password123')
    const io = renderHook(useBankAccountIO, { wrapper: withStore(app.store) }).result.current
    await act(() => io.fetchBankAccountsIO())
    await app.addRule({ path: '/bank-accounts/2/nominate/', status: 0, carryOut })
    await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 0, times: 99 })
    await act(() => io.setNominatedBankAccountIO(2))

    await renderScreen(app.store, 'WithdrawFundsScreen', { portfolioId: 12 })
    expect(screen.queryByText(anyAccount)).toBeNull()
    const retry = await screen.findByText('Try again', {}, patience)
    expect(screen.queryByText(anyAccount)).toBeNull()
    expect(screen.queryByText(/awaiting verification/)).toBeNull()
    expect(withdraw()).toBeDisabled()

    await act(app.removeRules)
    fireEvent.press(retry)
    await screen.findByText(sortCode, {}, patience)
    expect(withdraw()).toBeEnabled()
  },
)

test.each([
  ['awaits verification', { 1: { state: 'AWAITING_APPROVAL' } }],
  ['is missing', { 1: null }],
])('while the nominated account %s, nothing can be withdrawn', async (_, bank_accounts) => {
  await app.reset()
  await app.setClient('anna@example.com', { bank_accounts })
  await app.logIn()
  await renderScreen(app.store, 'WithdrawFundsScreen', { portfolioId: 12 })
  expect(screen.getByText(/while your nominated bank account is awaiting verification/)).toBeTruthy()
  expect(screen.getByLabelText('Amount')).toBeDisabled()
  expect(withdraw()).toBeDisabled()
})
