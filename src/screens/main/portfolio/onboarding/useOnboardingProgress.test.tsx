/*
 * Checks which step useOnboardingProgress shows and what pressing it leads to. Each test puts the
 * progress into a real store, renders the hook around it and reads the result. The first covers
 * the gap between a placed order and the platform's next step; the table covers the registration
 * button, whose effect depends on the client's state and on the answer.
 */
import { act, renderHook } from '@testing-library/react-native'
import { NotificationService } from '@/services'
import { ClientActions, FeatureActions, getCurrentFlow, PendingOrderActions, PortfolioActions } from '@/store'
import { aClient, aPendingOrder, setUpApp, withStore } from '@/testing'
import { useOnboardingProgress } from './useOnboardingProgress'

const app = setUpApp()
beforeEach(() => app.reset())

test('the first order is not asked for once more while the platform’s next step is on its way', () => {
  const { dispatch } = app.store
  const onboarding = { state: 'PLACE_AN_ORDER' } as const
  dispatch(PortfolioActions.setPortfolioOnboardingProgress({ portfolioId: 1, onboarding }))
  const { result } = renderHook(() => useOnboardingProgress({ portfolioId: 1 }), {
    wrapper: withStore(app.store),
  })
  expect(result.current.currentStep.text).toBe('Place an order')

  // The stored progress stays at PLACE_AN_ORDER throughout; the pending order alone has to turn
  // the step into the note.
  const order = aPendingOrder({ portfolio_id: 1, state: 'PLACED' })
  act(() => dispatch(PendingOrderActions.setPendingOrders({ orders: [order] })))
  expect(result.current.currentStep.text).toBe('Your orders are awaiting execution.')
})

// The outcome lists the step's text, then any messages, then the flow that was started. An
// approved client reloads the step, so a 500 tells an error and leaves the step as it was. A
// client who is only COMPLETED starts the registration flow, and the 500 is never met.
test.each([
  ['APPROVED', 200, 'MAKE_TOPUP', ['Make your 1st Top Up']],
  ['APPROVED', 200, 'REGISTRATION_NOT_COMPLETED', ['Complete Registration', 'Registration complete']],
  ['APPROVED', 500, undefined, ['Complete Registration', 'Something went wrong']],
  ['COMPLETED', 500, undefined, ['Complete Registration', 'client-registration']],
] as const)(
  'a client who is %s presses "Complete Registration", and the step answers %i %s: %j',
  async (client, status, step, outcome) => {
    await app.logIn()
    const { dispatch, getState } = app.store
    // Replaced by empty mocks, so the messages are recorded without being shown.
    const told = [
      jest.spyOn(NotificationService, 'showInfo').mockImplementation(),
      jest.spyOn(NotificationService, 'showError').mockImplementation(),
    ]
    const onboarding = { state: 'REGISTRATION_NOT_COMPLETED' } as const
    dispatch(PortfolioActions.setPortfolioOnboardingProgress({ portfolioId: 15, onboarding }))
    dispatch(ClientActions.setClient({ client: aClient({ state: client }) }))
    dispatch(FeatureActions.setFeatures({ features: { 'onboarding-progress-bar': true } }))
    await app.addRule({ path: '/portfolios/15/onboarding/', status, body: { state: step } })
    const { result } = renderHook(() => useOnboardingProgress({ portfolioId: 15 }), {
      wrapper: withStore(app.store),
    })
    await act(async () => result.current.currentStep.link?.())
    const messages = told.flatMap(({ mock }) => mock.calls.map(([message]) => message))
    // The calls are read out before this, as restoring a spy also clears what it recorded.
    for (const spy of told) spy.mockRestore()
    // The filter drops the empty value that stands for no running flow, so such rows list only
    // text and messages.
    expect(
      [result.current.currentStep.text, ...messages, getCurrentFlow(getState())].filter(Boolean),
    ).toEqual(outcome)
  },
)
