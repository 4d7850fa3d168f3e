import { act, screen } from '@testing-library/react-native'
import { PendingOrderActions } from '@/store'
import { setUpApp } from '@/testing'
import { renderScreen } from '@/testing/renderScreen'

const app = setUpApp()

test('once the orders are gone, there is nothing to cancel', async () => {
  await app.logIn()
  await renderScreen(app.store, 'ApproveCancellationScreen', { portfolioId: 14 })
  expect(screen.queryByText('Cancel orders')).toBeTruthy()
  act(() => {
    app.store.dispatch(PendingOrderActions.setPendingOrders({ orders: [] }))
  })
  expect(screen.queryByText('Cancel orders')).toBeNull()
  expect(screen.queryByText('These orders have been\ncarried out or cancelled')).toBeTruthy()
})
