import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { RecurringPaymentApi } from '@/api'
import { getParameters } from '@/store'
import { setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

test('a plan that was made elsewhere while the form was open is the one that goes on', async () => {
  await app.logIn()
  const reports = await renderScreen(app.store, 'DirectDebitSetupScreen', { portfolioId: 12 })
  fireEvent.changeText(screen.getByLabelText('Monthly investment'), '60')
  fireEvent.changeText(screen.getByLabelText('Monthly payment day'), '5')
  fireEvent.press(screen.getByRole('checkbox'))

  const plan = { goal: 12, amount: '100', day_of_month: '20', enable_autoinvest: false }
  await RecurringPaymentApi.createDirectDebit(plan)
  await app.takeRequests()
  await app.hold('/recurring-payments/')
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await act(() => app.untilAsked('/recurring-payments/'))
  for (const name of ['Monthly investment', 'Monthly payment day'])
    await waitFor(() => expect(screen.getByLabelText(name)).toBeDisabled())
  await act(app.release)
  await waitFor(() => expect(reports).toEqual(['next']))
  const subscription = { id: expect.any(Number), goal: 12, amount: '60', day_of_month: '20' }
  expect(getParameters(app.store.getState())).toEqual({ subscription })
})
