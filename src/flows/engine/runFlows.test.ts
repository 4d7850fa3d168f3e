import { configureStore } from '@reduxjs/toolkit'
import type { FlowEvent, FlowReport, FlowScreen } from '@/services'
import type { AppStore } from '@/store'
import { NavigationActions, reducers } from '@/store'
import type { Flow } from './createFlow'
import { perform } from './perform'
import { runFlows } from './runFlows'
import { back, end, inOrder, open, start, stay } from './steps'

jest.mock('./perform', () => ({ perform: jest.fn() }))
const performed = jest.mocked(perform)
const steps = () => performed.mock.calls.map(([step]) => step)

const orders = open('OrdersPlacedScreen', { portfolioId: 12 })
const support = open('SupportScreen')

const run = (flow: Partial<Flow>) => {
  const store = configureStore({ reducer: reducers }) as AppStore
  runFlows(store, [{ name: 'client-support', start: orders, screens: {}, ...flow }])
  return {
    begin: (request: object = {}) =>
      store.dispatch(NavigationActions.setFlow({ flowName: 'client-support', ...request })),
    report: (screen: FlowScreen, event: FlowEvent) =>
      store.dispatch(NavigationActions.setFlowScreenEvent({ screen, event } as FlowReport)),
    navigated: () => store.dispatch(NavigationActions.setFlowScreenEvent({ screen: '', event: '' })),
    store,
  }
}

beforeEach(() => performed.mockClear())

test('a journey starts once, until it has been ended', () => {
  const { begin, store } = run({})
  begin()
  begin({ parameters: { portfolioId: 13 } })
  expect(steps()).toEqual([orders])
  store.dispatch(NavigationActions.resetFlow())
  begin()
  expect(steps()).toEqual([orders, orders])
})

test('a start that names a screen acts as its report', () => {
  const screens = { RestrictionScreen: support }
  run({ startsMidway: true, screens }).begin({ screen: 'RestrictionScreen' })
  expect(steps()).toEqual([support])
})

test('a report is answered once, and again after a navigation', () => {
  const { begin, report, navigated } = run({ screens: { RestrictionScreen: { support, other: orders } } })
  begin()
  performed.mockClear()
  report('RestrictionScreen', 'support')
  report('RestrictionScreen', 'support')
  expect(steps()).toEqual([support])
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([support, orders])
  navigated()
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([support, orders, orders])
})

test('a journey that ignores repeats takes one report of a screen between two navigations', () => {
  const { begin, report, navigated } = run({ ignoresRepeats: true, screens: { RestrictionScreen: support } })
  begin()
  performed.mockClear()
  report('RestrictionScreen', 'support')
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([support])
  navigated()
  report('RestrictionScreen', 'next')
  expect(steps()).toHaveLength(2)
})

test('an event answered everywhere comes before the screen, and unknown screens have their own answer', () => {
  const { begin, report } = run({
    everywhere: { cancel: end },
    otherScreens: back,
    screens: { RestrictionScreen: support },
  })
  begin()
  performed.mockClear()
  report('RestrictionScreen', 'cancel')
  report('BuySellScreen', 'next')
  expect(steps()).toEqual([end, back])
})

test('a report outside a journey is ignored', () => {
  const { report } = run({ screens: { RestrictionScreen: support } })
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([])
})

test('a step may hand over to another journey, which starts before the step has ended', () => {
  const store = configureStore({ reducer: reducers }) as AppStore
  performed.mockImplementation(jest.requireActual('./perform').perform)
  runFlows(store, [
    { name: 'client-new', start: inOrder(end, start({ flowName: 'client-support' })), screens: {} },
    { name: 'client-support', start: stay, screens: {} },
  ])
  store.dispatch(NavigationActions.setFlow({ flowName: 'client-new' }))
  expect(steps()).toContainEqual(stay)
  expect(store.getState().navigation.flow.name).toBe('client-support')
})
