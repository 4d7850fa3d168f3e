import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { useBankAccountIO } from '@/hooks'
import { aPortfolio, setUpApp, withStore } from '@/testing'
import { WithdrawForm } from './WithdrawForm'

jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), { useFlowReport: { value: () => jest.fn() } }),
)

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
    const wrapper = withStore(app.store)
    const io = renderHook(useBankAccountIO, { wrapper }).result.current
    await act(() => io.fetchBankAccountsIO())
    await app.addRule({ path: '/bank-accounts/2/nominate/', status: 0, carryOut })
    await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 0, times: 2 })
    await act(() => io.setNominatedBankAccountIO(2))

    render(<WithdrawForm portfolio={aPortfolio()} />, { wrapper })
    expect(screen.queryByText(anyAccount)).toBeNull()
    const retry = await screen.findByText('Try again', {}, patience)
    expect(screen.queryByText(anyAccount)).toBeNull()
    expect(screen.queryByText(/awaiting verification/)).toBeNull()
    expect(withdraw()).toBeDisabled()

    fireEvent.press(retry)
    await screen.findByText(sortCode, {}, patience)
    expect(withdraw()).toBeEnabled()
  },
  60_000,
)
