/*
 * Drives `runFlows` with a real Redux store while `perform` is mocked, so a test dispatches
 * navigation actions and then reads which steps were handed over. The store calls its subscriber
 * within `dispatch`, which is why most expectations can follow at once; only journeys with `needs`
 * have to be awaited. What counts as a new report depends on the previous store state, so the
 * order of the dispatches in a test matters. Two tests put the real `perform` back, because they
 * are about what happens when a step itself dispatches.
 */
import { configureStore } from '@reduxjs/toolkit'
import { ContactApi } from '@/api'
import { crash } from '@/device'
import type { FlowEvent, FlowReport, FlowScreen } from '@/services'
import { NotificationService, session } from '@/services'
import type { AppStore } from '@/store'
import { getOwner, NavigationActions, reducers } from '@/store'
import { aContact } from '@/testing'
import type { Flow, Journey } from './createFlow'
import { perform } from './perform'
import { runFlows } from './runFlows'
import type { Step } from './steps'
import { back, end, inOrder, open, setParameters, start, stay } from './steps'

// A mocked step changes nothing in the store: after `end` the journey still runs, and after `open`
// the report still stands. Tests have to dispatch the reset or the cleared report themselves.
jest.mock('./perform', () => ({ perform: jest.fn() }))
const performed = jest.mocked(perform)
const steps = () => performed.mock.calls.map(([step]) => step)

const orders = open('OrdersPlacedScreen', { portfolioId: 12 })
const support = open('SupportScreen')

/**
 * The same flow is returned for whatever name is asked for, and `flow` is spread last, so a test
 * can replace the default start and screens.
 */
const run = (flow: Partial<Flow>) => {
  const store = configureStore({ reducer: reducers }) as AppStore
  runFlows(store, (name) => ({ name, start: orders, screens: {}, ...flow }))
  return {
    begin: (request: object = {}) =>
      store.dispatch(NavigationActions.setFlow({ flowName: 'client-support', ...request })),
    report: (screen: FlowScreen, event: FlowEvent) =>
      store.dispatch(NavigationActions.setFlowScreenEvent({ screen, event } as FlowReport)),
    // An empty screen is no report, but it becomes the state that the next report is compared
    // with, so the same screen and event count as new afterwards.
    navigated: () => store.dispatch(NavigationActions.setFlowScreenEvent({ screen: '', event: '' })),
    store,
  }
}

// Unlike `mockClear`, this also drops an implementation, so the real `perform` that some tests
// install doesn't reach the next one.
beforeEach(() => performed.mockReset())

test('a journey starts once, until it has been ended', () => {
  const { begin, store } = run({})
  begin()
  begin({ parameters: { portfolioId: 13 } })
  expect(steps()).toEqual([orders])
  store.dispatch(NavigationActions.resetFlow())
  begin()
  expect(steps()).toEqual([orders, orders])
})

describe('a journey that needs to know something first', () => {
  const toast = jest.spyOn(NotificationService, 'showError').mockImplementation(() => {})
  const call = jest.spyOn(ContactApi, 'getContacts')
  const answer = (ok: boolean) => ({
    ok,
    status: ok ? 200 : 500,
    data: ok ? [aContact()] : undefined,
    headers: {},
    config: { headers: {} },
  })
  // A timer runs after the pending promise callbacks, so the mocked answer has been handled by the
  // time this resolves.
  const wait = () => new Promise((resolve) => setTimeout(resolve))

  beforeEach(() => toast.mockClear())
  afterEach(() => session.end())

  test('begins once that has loaded, also midway, and hears no report until then', async () => {
    call.mockResolvedValueOnce(answer(true))
    // Gives `orders` only if the contacts are in the state it receives. A journey built from the
    // state before loading would give `support`.
    const start = jest.fn(({ state }: Journey) => (getOwner(state) ? orders : support))
    const { begin, report, store } = run({ needs: ['contacts'], start })
    begin()
    // Dropped for good, not queued: once loading is done, the start is answered from the snapshot
    // taken before it, in which no screen had reported.
    report('RestrictionScreen', 'next')
    expect(steps()).toEqual([])
    await wait()
    expect(steps()).toEqual([orders])
    store.dispatch(NavigationActions.resetFlow())
    // The contacts are known by now, so this start is answered within the dispatch and needs no
    // wait.
    begin()
    expect(steps()).toEqual([orders, orders])
  })

  // Both rows end without a step and without a journey, so only the toast tells them apart. A
  // failed load resets the flow and shows one; a reset during the load makes `isOver()` true,
  // which returns before either.
  test.each([
    ['ends with a toast when it can’t be loaded', false, () => {}, 1],
    [
      'never begins when the client has gone on',
      true,
      (store: AppStore) => void store.dispatch(NavigationActions.resetFlow()),
      0,
    ],
  ])('%s', async (_, ok, meanwhile, toasts) => {
    call.mockResolvedValueOnce(answer(ok)).mockResolvedValueOnce(answer(ok))
    const { begin, store } = run({ needs: ['contacts'] })
    begin()
    meanwhile(store)
    await wait()
    expect(steps()).toEqual([])
    expect(store.getState().navigation.flow.name).toBe('')
    expect(toast).toHaveBeenCalledTimes(toasts)
  })
})

test('a start that names a screen acts as its report', () => {
  const screens = { RestrictionScreen: support }
  // The start counts as a report of that screen, and `startsMidway` keeps `start` from being
  // performed as well; otherwise `orders` would follow `support`.
  run({ startsMidway: true, screens }).begin({ screen: 'RestrictionScreen' })
  expect(steps()).toEqual([support])
})

test('a report is answered once, and again after a navigation', () => {
  const { begin, report, navigated } = run({ screens: { RestrictionScreen: { support, other: orders } } })
  begin()
  // Forgets the step of the start, so that the lists below hold answers to reports only.
  performed.mockClear()
  report('RestrictionScreen', 'support')
  report('RestrictionScreen', 'support')
  expect(steps()).toEqual([support])
  // The screen is the same but the event is not, which is enough for a new report here. The table
  // has no `next`, so `other` answers it.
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
  // With `ignoresRepeats` a changed event isn't looked at, only a changed screen, so this is
  // dropped although `next` differs from `support`.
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
  // The screen's own entry would answer any event with `support`; `end` shows that `everywhere`
  // was asked first.
  report('RestrictionScreen', 'cancel')
  report('BuySellScreen', 'next')
  expect(steps()).toEqual([end, back])
})

test('a report outside a journey is ignored', () => {
  const { report } = run({ screens: { RestrictionScreen: support } })
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([])
})

// `end` and `start` dispatch while the outer step is still being performed, so the subscriber is
// entered again from within. That works because it notes the new state before it answers.
test('a step may hand over to another journey, which starts before the step has ended', () => {
  const store = configureStore({ reducer: reducers }) as AppStore
  performed.mockImplementation(jest.requireActual('./perform').perform)
  runFlows(store, (name) => ({
    name,
    start: name === 'client-new' ? inOrder(end, start({ flowName: 'client-support' })) : stay,
    screens: {},
  }))
  store.dispatch(NavigationActions.setFlow({ flowName: 'client-new' }))
  // The joined step of the first journey is recorded too, so the list holds more than `stay`.
  expect(steps()).toContainEqual(stay)
  expect(store.getState().navigation.flow.name).toBe('client-support')
})

describe('a change of the parameters under a report', () => {
  const clearSearch = () => setParameters({ searchFilters: {} })

  // The number counts calls of the answer, the first being for the report itself. With `stay` and
  // `watchesParameters`, the change to `securityId: 3` makes it 2, and the repeat with equal
  // values adds none. `clearSearch` also ends at 2, as its own dispatch happens while the answer
  // is being carried out. An answer that includes `orders` leads on, so later changes don't count
  // and it stays at 1.
  test.each<[string, Partial<Flow>, () => Step, number]>([
    ['is no report as a rule', {}, () => stay, 1],
    [
      'is one for a journey that watches them, unless the values stay',
      { watchesParameters: true },
      () => stay,
      2,
    ],
    ['is none when the answer makes it', { watchesParameters: true }, clearSearch, 2],
    [
      'is none once the answer has led on',
      { watchesParameters: true },
      () => inOrder(clearSearch(), orders),
      1,
    ],
  ])('%s', (_, variant, step, times) => {
    performed.mockImplementation(jest.requireActual('./perform').perform)
    const answer = jest.fn(step)
    const { begin, report, store } = run({ ...variant, screens: { RestrictionScreen: answer } })
    begin()
    report('RestrictionScreen', 'next')
    store.dispatch(NavigationActions.setFlowParameters({ parameters: { securityId: 3 } }))
    store.dispatch(NavigationActions.setFlowParameters({ parameters: { securityId: 3 } }))
    expect(answer).toHaveBeenCalledTimes(times)
  })
})

test('an answer that throws is reported and told, spares whoever has dispatched, and can be asked for again', () => {
  const reported = jest.spyOn(crash, 'captureException').mockImplementation(() => {})
  const toast = jest.spyOn(NotificationService, 'showError').mockImplementation(() => {})
  const error = new Error('odd record')
  // Throws on the first call and gives the step from the second on.
  const throwingOnce = (step: Step) =>
    jest
      .fn(() => step)
      .mockImplementationOnce(() => {
        throw error
      })
  const { begin, report } = run({
    start: throwingOnce(orders),
    screens: { RestrictionScreen: throwingOnce(support) },
  })
  begin()
  // Heard as a new start only because the failed one has reset the flow. The failed report below
  // is likewise cleared from the store, so the same press counts again.
  begin()
  report('RestrictionScreen', 'next')
  report('RestrictionScreen', 'next')
  expect(steps()).toEqual([orders, support])
  expect(reported.mock.calls).toEqual([[error], [error]])
  expect(toast).toHaveBeenCalledTimes(2)
})
