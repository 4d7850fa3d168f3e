import { act, renderHook } from '@testing-library/react-native'
import { PendingOrderActions, PortfolioActions } from '@/store'
import { aPendingOrder, setUpApp, withStore } from '@/testing'
import { useOnboardingProgress } from './useOnboardingProgress'

const app = setUpApp()

test('the first order is not asked for once more while the platform’s next step is on its way', () => {
  const { dispatch } = app.store
  const onboarding = { state: 'PLACE_AN_ORDER' } as const
  dispatch(PortfolioActions.setPortfolioOnboardingProgress({ portfolioId: 1, onboarding }))
  const { result } = renderHook(() => useOnboardingProgress({ portfolioId: 1 }), {
    wrapper: withStore(app.store),
  })
  expect(result.current.currentStep.text).toBe('Place an order')

  const order = aPendingOrder({ portfolio_id: 1, state: 'PLACED' })
  act(() => dispatch(PendingOrderActions.setPendingOrders({ orders: [order] })))
  expect(result.current.currentStep.text).toBe('Your orders are awaiting execution.')
})
