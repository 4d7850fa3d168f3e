import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import * as keyboard from 'react-native-keyboard-controller'
import { PendingOrdersApi, PortfolioApi } from '@/api'
import type { SystemSheets } from '@/services'
import {
  AnalyticService,
  afterInteractions,
  NotificationService,
  StoreService,
  SystemSheetService,
} from '@/services'
import {
  AuthActions,
  createStore,
  FeatureActions,
  getCurrentFlow,
  getCurrentScreen,
  getDraftPortfolio,
  getDraftQuickStart,
  getParameters,
  PortfolioActions,
  SecurityActions,
  UnsettledChangeActions,
} from '@/store'
import { aPendingOrder, aPortfolio, aPortfolioSecurity, aSecurity, withStore } from '@/testing'
import { BottomSheetsContainer } from './BottomSheetsContainer'

type MockProps = BottomSheetModalProps & { ref: React.Ref<object> }

// The platform's sheet with its footer, drawn from the moment it is presented.
jest.mock('@gorhom/bottom-sheet', () => {
  const { useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react')
  const BottomSheetModal = ({ ref, children, footerComponent: Footer }: MockProps) => {
    // React Compiler would add an import, which the factory of a mock can't use.
    'use no memo'
    const [isShown, setIsShown] = useState(false)
    useImperativeHandle(ref, () => ({ present: () => setIsShown(true), dismiss: () => {} }))
    return (
      isShown && (
        <>
          {children as React.ReactNode}
          {Footer && <Footer animatedFooterPosition={0 as never} />}
        </>
      )
    )
  }
  return {
    ...jest.requireActual('@gorhom/bottom-sheet/mock'),
    BottomSheetModal,
    BottomSheetFooter: ({ children }: { children: React.ReactNode }) => children,
  }
})

const fetchOrders = jest.spyOn(PendingOrdersApi, 'fetchPendingOrders')

const answerWith = <Data,>(data: Data) => ({
  ok: true,
  status: 200,
  data,
  headers: {},
  config: { headers: {} },
})

const draw = async () => {
  fetchOrders.mockResolvedValue(answerWith([]))
  const { store } = await createStore()
  render(<BottomSheetsContainer />, { wrapper: withStore(store) })
  return store
}

test('the weights of the portfolio named last are set anew, from zero', async () => {
  const store = await draw()
  const ids = [12, 13]
  store.dispatch(FeatureActions.setFeatures({ features: {} }))
  store.dispatch(SecurityActions.setSecurities({ securities: [aSecurity()] }))
  store.dispatch(
    PortfolioActions.setPortfolios({
      portfolios: ids.map((id) => aPortfolio({ id, weights_setup_needed: true })),
    }),
  )
  jest
    .spyOn(PortfolioApi, 'fetchSecurities')
    .mockImplementation(async (id) => answerWith([aPortfolioSecurity({ security_id: id * 10 })]))
  for (const portfolioId of ids)
    act(() => SystemSheetService.present('HoldingsChangedSheet', { portfolioId }))
  fireEvent.press(await screen.findByText('Adjust portfolio weights'))

  await waitFor(() => expect(getCurrentFlow(store.getState())).toBe('portfolio-edit-diy-weights'))
  expect(getParameters(store.getState())).toEqual({ portfolioId: 13 })
  expect(getDraftPortfolio(store.getState())).toMatchObject([{ security_id: 130, draft_weight: '0' }])
})

test('weights aren’t adjusted under an order that a lost cancellation has left standing', async () => {
  const store = await draw()
  const order = aPendingOrder({ portfolio_id: 13, scope: 'PORTFOLIO', state: 'PLACED' })
  fetchOrders.mockResolvedValue(answerWith([order]))
  const note = { kind: 'order-cancellation', subject: 13, asked: null, sentAt: Date.now() }
  store.dispatch(UnsettledChangeActions.noteChange(note))
  act(() => SystemSheetService.present('HoldingsChangedSheet', { portfolioId: 13 }))
  fireEvent.press(await screen.findByText('Adjust portfolio weights'))
  await waitFor(() => expect(store.getState().navigation.flow.event).toBe('FAILED'))
})

test('going on with an ETF that settles slowly runs the action asked for last', async () => {
  await draw()
  const [forgotten, onContinue] = [jest.fn(), jest.fn()]
  for (const action of [forgotten, onContinue])
    act(() => SystemSheetService.present('SettlementRiskDelaySheet', { onContinue: action }))
  fireEvent.press(await screen.findByText('Continue'))
  await waitFor(() => expect(onContinue).toHaveBeenCalledTimes(1))
  expect(forgotten).not.toHaveBeenCalled()
})

describe.each([
  ['at its first time', false],
  ['once it is mounted', true],
])('a sheet that is asked for %s', (_, isMounted) => {
  const present = () => SystemSheetService.present('RestrictionsSheet', {})
  const dismiss = () => SystemSheetService.dismiss('RestrictionsSheet')

  test.each([
    ['opens once when it is asked for again', present, 1],
    ['stays closed when it is dismissed before it opens', dismiss, 0],
    ['stays closed after a logout', StoreService.reset, 0],
  ])('%s', async (_, follow, count) => {
    const store = await draw()
    StoreService.setStore(store)
    act(() => void store.dispatch(AuthActions.loginSuccess({ scope: 'fully_authorised' })))
    if (isMounted) act(present)
    act(() => {
      present()
      follow()
    })
    await act(() => new Promise<void>(afterInteractions))
    expect(screen.queryAllByText('Could not complete action')).toHaveLength(count)
  })
})

const press = async (text: string) => fireEvent.press(await screen.findByText(text))

test.each([
  ['PromoSavingsPlanTLSheet', false, 'money-recurring-payment-setup', 'sp_promo_continued'],
  ['PromoSavingsPlanDDSheet', true, 'money-direct-debit', 'sp_promo_finish_continued'],
] as const)(
  '%s hands its portfolio and amount to the set-up',
  async (name, hasQuickStart, flowName, event) => {
    const store = await draw()
    const trackEvent = jest.spyOn(AnalyticService, 'trackEvent')
    act(() =>
      SystemSheetService.present(name, { portfolio: aPortfolio({ id: 12 }), amount: '150', hasQuickStart }),
    )
    await press('Continue')
    await waitFor(() => expect(getCurrentFlow(store.getState())).toBe(flowName))
    expect(getParameters(store.getState())).toEqual({ portfolioId: 12, amount: '150' })
    expect(trackEvent.mock.lastCall?.[0]).toBe(event)
  },
)

describe('the quick start', () => {
  /** As for a portfolio that is still to be created and will be paid by direct debit. */
  const openAtDate = async (parameters: SystemSheets['QuickStartSheet']) => {
    const store = await draw()
    act(() => {
      store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart: { frequency: 'MONTHLY' } }))
      SystemSheetService.present('QuickStartSheet', { isCreatePortfolio: true, startStep: 1, ...parameters })
    })
    await screen.findByText('Choose a day')
    return store
  }
  const answer = async (label: string, text: string) => {
    fireEvent.changeText(await screen.findByLabelText(label), text)
    await press('Continue')
  }

  test.each([
    [
      'DIY',
      'portfolio-edit-diy-quick-start',
      'SecurityScreen',
      { securityId: 3, cancelScreen: 'ETFRangeScreen' },
    ],
    ['SELF_SELECTED', '', 'SelfSelectedTermsScreen', {}],
  ] as const)(
    'hands the plan of a new %s portfolio over',
    async (manageType, flowName, reporter, parameters) => {
      const { getState } = await openAtDate({ manageType, securityId: 3 })
      await answer('Monthly payment day', '15')
      await answer('Amount', '1234')
      await waitFor(() => expect(getCurrentScreen(getState())).toBe(reporter))
      expect([getCurrentFlow(getState()), getParameters(getState())]).toEqual([flowName, parameters])
      expect(getDraftQuickStart(getState())).toEqual({
        amount: '1234',
        frequency: 'MONTHLY',
        day_of_month: '15',
        start_day_week: null,
      })
    },
  )

  test.each([
    ['the step on which it has opened', undefined],
    ['a step before that', 'Monthly'],
  ])('is left by going back from %s', async (_, label) => {
    const handleInvest = jest.fn()
    await openAtDate({ handleInvest })
    if (label) {
      await press(label)
      await screen.findByText('Select frequency')
    }
    fireEvent.press(screen.getByLabelText('Go back'))
    await waitFor(() => expect(handleInvest).toHaveBeenCalledTimes(1))
  })

  test('leaves the room above an open keyboard to the field, in large letters', async () => {
    const setLetters = (fontScale: number) =>
      act(() => Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } }))
    const isProgressShown = () =>
      screen.queryByText('Choose a day', { includeHiddenElements: false }) !== null
    await openAtDate({})
    const keyboardState = jest
      .spyOn(keyboard, 'useKeyboardState')
      .mockImplementation((select) => select?.({ isVisible: true } as keyboard.IKeyboardState))
    setLetters(1)
    expect(isProgressShown()).toBe(true)
    setLetters(1.8)
    expect(isProgressShown()).toBe(false)
    expect(screen.getByLabelText('Monthly payment day')).toBeVisible()
    keyboardState.mockRestore()
  })

  test('does nothing about a finished draft that it finds', async () => {
    const showError = jest.spyOn(NotificationService, 'showError')
    const store = await draw()
    const quickStart = { amount: '20', frequency: 'WEEKLY', start_day_week: 3 } as const
    act(() => {
      store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart }))
      SystemSheetService.present('QuickStartSheet', { isCreatePortfolio: true })
    })
    await screen.findByText('Select frequency')
    expect(showError).not.toHaveBeenCalled()
    expect(getCurrentFlow(store.getState())).toBe('')
  })
})
