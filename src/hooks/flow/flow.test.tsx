/*
 * Runs the flow hooks inside a real store and two nested stacks, and checks what remains in the
 * store or on the screen. `open` starts the journey 'portfolio-create-order', draws both stacks
 * and goes to BuySellScreen; the tests move on from there. The screens hand out what their hooks
 * give them through the variables `report` and `setIsBusy`, so a screen must have been drawn
 * before a test uses its variable.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { back } from '@/device'
import type { FlowName } from '@/services'
import { goBack, navigate, navigationRef } from '@/services'
import type { AppStore } from '@/store'
import { getCurrentEvent, getCurrentFlow, getParameters, NavigationActions, reducers } from '@/store'
import { withStore } from '@/testing'
import { startUnasked } from './startUnasked'
import { useBackBlocker } from './useBackBlocker'
import { useFlowReport } from './useFlowReport'

const start = (flowName: FlowName) => NavigationActions.setFlow({ flowName, parameters: { portfolioId: 12 } })

/** The phone's back button, as tests in a browser press it. */
const { __device: phone } = globalThis as unknown as { __device: { pressBack: () => void } }

const Nothing = () => null
/**
 * Replaced at each drawing of BuySellScreen. A test that plays a handler still waiting must copy
 * it before anything changes.
 */
let report: ReturnType<typeof useFlowReport<'BuySellScreen'>>
const BuySellScreen = () => {
  report = useFlowReport('BuySellScreen')
  return null
}
const AutoInvestOffScreen = () => {
  useBackBlocker()
  return null
}

let setIsBusy: (isBusy: boolean) => void
const TransferISAFormScreen = () => {
  const [isBusy, set] = useState(false)
  setIsBusy = set
  useBackBlocker(isBusy)
  return null
}

/**
 * Two levels, because the back blocker sets the gesture both on its own stack and on the parent
 * around it.
 */
const Root = createNativeStackNavigator()
const Stack = createNativeStackNavigator()
const Tunnels = () => (
  <Stack.Navigator>
    <Stack.Screen name="BuySellScreen" component={BuySellScreen} />
    <Stack.Screen name="AutoInvestOffScreen" component={AutoInvestOffScreen} />
    <Stack.Screen name="TransferISAFormScreen" component={TransferISAFormScreen} />
    <Stack.Screen name="SupportScreen" component={Nothing} />
  </Stack.Navigator>
)

const open = async () => {
  const store = configureStore({ reducer: reducers }) as AppStore
  store.dispatch(start('portfolio-create-order'))
  const Store = withStore(store)
  render(
    <Store>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="Main" component={Nothing} />
          <Root.Screen name="Tunnels" component={Tunnels} />
        </Root.Navigator>
      </NavigationContainer>
    </Store>,
  )
  // The awaited act also lets the promise in useFlowReport run that ends its opening phase.
  // Without it a report would still be put off and answer true at once.
  await act(async () => navigate('Tunnels', 'BuySellScreen', { portfolioId: 12 }))
  return store
}

describe('a report after a wait', () => {
  test.each<[string, (store: AppStore) => void, boolean]>([
    ['counts while the screen is shown', () => {}, true],
    ['is dropped once the client has gone back', () => goBack(), false],
    ['is dropped while another screen lies above', () => navigate('Tunnels', 'SupportScreen'), false],
    [
      'is dropped when another journey runs',
      ({ dispatch }) => dispatch(start('portfolio-rebalancing')),
      false,
    ],
    [
      'is dropped when the screen now shows another portfolio',
      () => navigate('Tunnels', 'BuySellScreen', { portfolioId: 13 }),
      false,
    ],
  ])('%s', async (_, meanwhile, counts) => {
    const store = await open()
    // Taken before `meanwhile`, as a later drawing would put a function here that knows the new
    // journey or route, and its report would count.
    const pressed = report
    act(() => meanwhile(store))
    act(() => pressed('next', { orderId: 7 }))
    expect(getCurrentEvent(store.getState())).toBe(counts ? 'next' : '')
    // Spreading false adds nothing, so a dropped report leaves { portfolioId: 12 }. The
    // rebalancing journey starts with the same parameters.
    expect(getParameters(store.getState())).toEqual({ portfolioId: 12, ...(counts && { orderId: 7 }) })
  })
})

const end = ({ dispatch }: AppStore) => dispatch(NavigationActions.resetFlow())

// The last column is the journey that runs afterwards. Only the first case meets both conditions
// of startUnasked: no journey and no page above the tabs. The other two each leave one of them
// unmet.
test.each<[string, (store: AppStore) => void, string]>([
  ['opens over the tabs', (store) => [end(store), goBack()], 'client-after-login'],
  ['spares a page that the client has opened', end, ''],
  ['spares a journey', goBack, 'portfolio-create-order'],
])('a journey that comes by itself %s', async (_, meanwhile, running) => {
  const store = await open()
  act(() => meanwhile(store))
  store.dispatch(startUnasked({ flowName: 'client-after-login' }))
  expect(getCurrentFlow(store.getState())).toBe(running)
})

/** Whether an iPhone's swipe leads back, in the screen's own stack or else in the one around it. */
const isSwipeable = () => {
  const root = navigationRef.getRootState()
  // One stack that allows the swipe is enough, so a blocker has to close both.
  return [root, root?.routes.at(-1)?.state].some((stack) => {
    // An index of 0 ends the check here: nothing lies below that screen in its stack. With
    // BuySellScreen alone in Tunnels, only the root stack, at index 1, can lead back.
    const shown = stack?.index && stack.routes[stack.index]?.key
    // The gesture counts as allowed unless it is switched off outright; an unset option allows it.
    return shown && screen.UNSAFE_getAllByProps({ screenId: shown })[0]?.props.gestureEnabled !== false
  })
}

test('a screen that back must not leave blocks it while it is shown', async () => {
  const leave = jest.fn(() => true)
  const isBlocked = () => {
    // Each call counts its own press only.
    leave.mockClear()
    act(() => phone.pressBack())
    return leave.mock.calls.length === 0
  }

  await open()
  // Stands for whatever would leave the screen. It is added before the blocking screen opens, and
  // a press that doesn't reach it counts as blocked.
  const remove = back.add(leave)
  act(() => navigate('Tunnels', 'AutoInvestOffScreen', { portfolioId: 12 }))
  expect([isBlocked(), isSwipeable()]).toEqual([true, false])
  act(() => navigate('Tunnels', 'SupportScreen'))
  // AutoInvestOffScreen is still mounted under SupportScreen, so its blocker must go with the
  // focus and not only when the screen is removed.
  expect(isBlocked()).toBe(false)
  act(goBack)
  expect(isBlocked()).toBe(true)
  act(goBack)
  // The blocking screen is gone now. BuySellScreen lies at the bottom of its stack, so the swipe
  // is back only if the root stack's gesture was switched on again.
  expect([isBlocked(), isSwipeable()]).toEqual([false, true])
  remove()
})

test('a form can’t be swiped away for as long as its request runs', async () => {
  await open()
  act(() => navigate('Tunnels', 'TransferISAFormScreen'))
  expect(isSwipeable()).toBe(true)
  act(() => setIsBusy(true))
  expect(isSwipeable()).toBe(false)
  act(() => setIsBusy(false))
  expect(isSwipeable()).toBe(true)
})
