/*
 * Tests what is left of the app when a part of it throws or is still to load: the whole app, a
 * modal, a sheet, a one-way page and a journey's screen. Each test draws such a part, and those
 * that offer a way on then take it as the client would. The store is new for each test, but `back`
 * and `navigationRef` are shared, so what a test adds to `back` it must remove.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { useState } from 'react'
import { Text } from 'react-native'
import { SheetBoundary } from '@/bottomSheets'
import { FullScreenModal, ModalHost } from '@/components'
import { back } from '@/device'
import { useAppSelector } from '@/hooks'
import { NotificationService, navigate, navigationRef } from '@/services'
import type { AppStore, NeedName } from '@/store'
import { AppActions, createStore, NavigationActions, PortfolioActions } from '@/store'
import { aPortfolio, withScreen, withStore } from '@/testing'
import { createStackNavigator } from '../navigation/createStackNavigator'
import { AppBoundary } from './AppBoundary'
import { withScreenBoundary } from './ScreenBoundary'

/** The phone's back button. */
const { __device: phone } = globalThis as unknown as { __device: { pressBack: () => void } }

let store: AppStore
// Tests write portfolios, a lock and a flow to the store, which would otherwise reach the next
// test.
beforeEach(async () => {
  store = (await createStore()).store
  // React tells the console of every error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {})
})
// Gives back the console, and also `showError`, which a test spies on without restoring it.
afterEach(() => jest.restoreAllMocks())

const Broken = (): never => {
  throw new Error('Odd')
}

/**
 * A title of 1 gets past the `?.`, since it is neither null nor undefined, but a number has no
 * `trim`, so the selector throws. Without portfolios the list is empty and nothing breaks.
 */
const Titles = () => (
  <Text>
    Titles: {useAppSelector((state) => state.portfolio.items.map(({ title }) => title?.trim()).join())}
  </Text>
)

/**
 * Opening it throws at once. That "Open" is there afterwards shows that the owner has been drawn
 * anew with `isOpen` back at false.
 */
const Owner = () => {
  const [isOpen, setIsOpen] = useState(false)
  return isOpen ? (
    <FullScreenModal>
      <Broken />
    </FullScreenModal>
  ) : (
    <Text onPress={() => setIsOpen(true)}>Open</Text>
  )
}

test('an app that breaks over a stored answer starts again without it, and with all that only the phone knows', async () => {
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ title: 1 as never })] }))
  // The draft and the lock aren't answers of the server, so `forgetAllAnswers` must leave them as
  // they are.
  store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart: { amount: '50' } }))
  store.dispatch(AppActions.lock())
  render(
    <AppBoundary>
      <Titles />
    </AppBoundary>,
    { wrapper: withStore(store) },
  )
  // By now the portfolio with the odd title is deleted, so the second drawing succeeds.
  fireEvent.press(screen.getByText('Try again'))
  expect(await screen.findByText(/Titles/)).toBeTruthy()
  expect(store.getState()).toMatchObject({
    app: { isLocked: true },
    portfolio: { draft_quickstart: { amount: '50' } },
  })
})

test('what breaks in a host is caught at its owner, which can be opened again', () => {
  const showError = jest.spyOn(NotificationService, 'showError')
  render(
    <ModalHost>
      <SheetBoundary>
        <Owner />
      </SheetBoundary>
    </ModalHost>,
    { wrapper: withStore(store) },
  )
  fireEvent.press(screen.getByText('Open'))
  // Comparing the whole list of calls also shows that the client is told just once.
  expect(showError.mock.calls).toEqual([['Something went wrong']])
  expect(screen.getByText('Open')).toBeTruthy()
})

// `Broken` throws however often it is drawn, so a second try can't help; the sibling outside the
// boundary must still be there.
test('a sheet that can’t even be drawn closed stays away, and takes nothing with it', () => {
  render(
    <>
      <SheetBoundary>
        <Broken />
      </SheetBoundary>
      <Text>Dashboard</Text>
    </>,
    { wrapper: withStore(store) },
  )
  expect(screen.getByText('Dashboard')).toBeTruthy()
})

// The first page waits for a need that the new store doesn't hold, so its way out is the Close of
// the waiting view. The second needs nothing, is drawn and throws, so its way out is that of the
// boundary.
test.each<[string, ComponentType, NeedName[], string]>([
  ['is still to load', Titles, ['requisites'], 'Close'],
  ['has broken', Broken, [], 'Go back'],
])(
  'a page that can’t lead back to a payment doesn’t do so either when it %s',
  async (_, Page, needs, way) => {
    const leave = jest.fn(() => true)
    // Added before the page is drawn, so that it would get the press of back if the page's own
    // blocker let it through.
    const remove = back.add(leave)
    const Payment = createStackNavigator<object>({
      ManualTransferAmountScreen: { getComponent: () => Titles },
      ManualTransferConfirmScreen: { getComponent: () => Page, needs, isOneWay: true },
    })
    render(<Payment />, { wrapper: withScreen(store, { screen: 'ManualTransferAmountScreen' }) })
    act(() => navigate('Tunnels', 'ManualTransferConfirmScreen', { portfolioId: 12 }))
    act(() => phone.pressBack())
    expect(leave).not.toHaveBeenCalled()
    fireEvent.press(screen.getByText(way))
    // Either button leaves the journey instead of returning to the amount screen.
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Entities'))
    remove()
  },
)

const Stack = createNativeStackNavigator()
/**
 * Stands first in the outer stack below, by which `useWayOut` knows a journey that is shown alone:
 * nothing can be gone back to, so it gives `leaveTunnels`.
 */
const Tunnels = () => (
  <Stack.Navigator screenLayout={withScreenBoundary}>
    <Stack.Screen name="AllocationWeightsScreen" component={Broken} />
  </Stack.Navigator>
)

test('a broken screen that a journey shows alone isn’t drawn anew, and leads to the dashboard', async () => {
  // With a flow under way and a way out, the boundary offers no retry; without the flow "Try
  // again" would be drawn.
  store.dispatch(NavigationActions.setFlow({ flowName: 'portfolio-edit-diy-weights' }))
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Tunnels" component={Tunnels} />
        <Stack.Screen name="Main" component={Titles} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: withStore(store) },
  )
  expect(screen.queryByText('Try again')).toBeNull()
  fireEvent.press(screen.getByText('Go back'))
  expect(await screen.findByText(/Titles/)).toBeTruthy()
})
