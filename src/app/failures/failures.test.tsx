import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { SheetBoundary } from '@/bottomSheets'
import { FullScreenModal, ModalHost } from '@/components'
import { useAppSelector } from '@/hooks'
import { NotificationService, navigationRef } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, createStore, NavigationActions, PortfolioActions } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { AppBoundary } from './AppBoundary'
import { withScreenBoundary } from './ScreenBoundary'

let store: AppStore
beforeEach(async () => {
  store = (await createStore()).store
  // React tells the console of every error that a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => jest.restoreAllMocks())

const Broken = (): never => {
  throw new Error('Odd')
}

const Titles = () => (
  <Text>
    Titles: {useAppSelector((state) => state.portfolio.items.map(({ title }) => title?.trim()).join())}
  </Text>
)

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
  store.dispatch(PortfolioActions.setDraftQuickStart({ quickStart: { amount: '50' } }))
  store.dispatch(AppActions.lock())
  render(
    <AppBoundary>
      <Titles />
    </AppBoundary>,
    { wrapper: withStore(store) },
  )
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
  expect(showError.mock.calls).toEqual([['Something went wrong']])
  expect(screen.getByText('Open')).toBeTruthy()
})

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

const Stack = createNativeStackNavigator()
const Tunnels = () => (
  <Stack.Navigator screenLayout={withScreenBoundary}>
    <Stack.Screen name="AllocationWeightsScreen" component={Broken} />
  </Stack.Navigator>
)

test('a broken screen that a journey shows alone isn’t drawn anew, and leads to the dashboard', async () => {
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
