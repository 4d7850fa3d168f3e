import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { useBankAccountIO } from '@/hooks'
import { setUpApp, withStore } from '@/testing'
import { CheckDetailsScreen } from './directDebit/CheckDetailsScreen'
import { DirectDebitSetupScreen } from './directDebit/DirectDebitSetupScreen'
import { RecurringPaymentSetupScreen } from './recurringPayment/RecurringPaymentSetupScreen'

jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), { useFlowReport: { value: () => jest.fn() } }),
)
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

const app = setUpApp()

const params = { portfolioId: 12, goal: 12, amount: '50', day_of_month: '5' }
const props = { route: { params } as never, navigation: {} as never }

test.each([
  ['the form of a direct debit', DirectDebitSetupScreen, 'Continue'],
  ['the check of a direct debit', CheckDetailsScreen, 'Confirm details'],
  ['the form of a plan by open banking', RecurringPaymentSetupScreen, 'Continue'],
])('%s is shut until the platform has told which account is nominated', async (_, Screen, name) => {
  await app.reset()
  await app.logIn()
  const wrapper = withStore(app.store)
  const io = renderHook(useBankAccountIO, { wrapper }).result.current
  await act(() => io.fetchBankAccountsIO())
  await app.addRule({ path: '/bank-accounts/2/nominate/', status: 0, carryOut: true })
  await app.addRule({ method: 'GET', path: '/bank-accounts/', status: 0, times: 2 })
  await act(() => io.setNominatedBankAccountIO(2))

  render(<Screen {...props} />, { wrapper })
  const retry = await screen.findByText('Try again')
  expect(screen.queryByText(/04-?00-?0[45]/)).toBeNull()
  expect(screen.getByRole('button', { name })).toBeDisabled()

  fireEvent.press(retry)
  await screen.findByText(/04-?00-?05/)
  expect(screen.getByRole('button', { name })).toBeEnabled()
})
