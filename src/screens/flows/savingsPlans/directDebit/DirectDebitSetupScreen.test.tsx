import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { RecurringPaymentApi } from '@/api'
import { useBankAccountIO, useSavingsPlanIO } from '@/hooks'
import { setUpApp, withStore } from '@/testing'
import { DirectDebitSetupScreen } from './DirectDebitSetupScreen'

const mockReport = jest.fn()

jest.mock('@/hooks', () =>
  Object.create(jest.requireActual('@/hooks'), { useFlowReport: { value: () => mockReport } }),
)
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}))

const app = setUpApp()

test('a plan that was made elsewhere while the form was open is the one that goes on', async () => {
  await app.logIn()
  const wrapper = withStore(app.store)
  const io = renderHook(() => ({ ...useBankAccountIO(), ...useSavingsPlanIO() }), { wrapper }).result.current
  await act(() => Promise.all([io.fetchBankAccountsIO(), io.fetchSavingsPlanIO()]))
  const props = { route: { params: { portfolioId: 12 } } as never, navigation: {} as never }
  render(<DirectDebitSetupScreen {...props} />, { wrapper })
  fireEvent.changeText(screen.getByLabelText('Monthly investment'), '60')
  fireEvent.changeText(screen.getByLabelText('Monthly payment day'), '5')
  fireEvent.press(screen.getByRole('checkbox'))

  const plan = { goal: 12, amount: '100', day_of_month: '20', enable_autoinvest: false }
  const { data } = await RecurringPaymentApi.createDirectDebit(plan)
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await waitFor(() => expect(mockReport).toHaveBeenCalled())
  const subscription = { id: data!.id, goal: 12, amount: '60', day_of_month: '20' }
  expect(mockReport.mock.calls).toEqual([['next', { subscription }]])
})
