/*
 * Runs steps through a real store, the engine and mounted navigators, and reads the result as one
 * line of text. `draw` sets up a store and a tree for a table; `walk` also begins "client-new" and
 * returns a function that makes SupportScreen answer with a given step. A report is dispatched,
 * the table answers it, the step moves the navigators, and their change clears the report. The
 * store variable, the navigation ref and the mocks are shared by the tests, and time is faked, so
 * it passes only through `pass` and `settle`.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { useEffect } from 'react'
import { links } from '@/device'
import { PushNotificationService, useFlowReport } from '@/hooks'
import type { FlowName, FlowReport, FlowScreen, ScreenProps, StackEntry } from '@/services'
import {
  dashboard,
  goBack,
  NotificationService,
  navigate,
  navigationRef,
  navigationSettled,
  reset,
  session,
} from '@/services'
import type { AppStore, FlowParameters } from '@/store'
import { AppActions, getCurrentFlow, getParameters, NavigationActions, reducers } from '@/store'
import { withStore } from '@/testing'
import { clearFlowReport } from './clearFlowReport'
import type { Answer, Flow } from './createFlow'
import { onOffer } from './offers'
import { runFlows } from './runFlows'
import type { Step } from './steps'
import {
  askPushPermission,
  back,
  complete,
  completeOn,
  completeWith,
  dispatch,
  end,
  giveUp,
  inOrder,
  offer,
  onceSettled,
  open,
  openAddress,
  openIn,
  portfolioAlone,
  push,
  pushIn,
  reportAs,
  resetTo,
  setParameters,
  showAboveDashboard,
  showAlone,
  start,
  stay,
  tabAlone,
} from './steps'

// Journeys of the test's own, through the real engine and real navigators whose screens draw nothing.

const portfolioId = 12
const Nothing = () => null
/**
 * Keeps what `report` returned, so that a test can tell whether the first report was accepted.
 */
const reported = jest.fn()

/** Reports while it opens, and twice: React runs its effect again in tests. */
const ReviewOrderScreen = () => {
  const report = useFlowReport('ReviewOrderScreen')
  useEffect(() => {
    reported(report('next'))
  }, [])
  return null
}

/** As `ReviewOrderScreen`, but opened by a link while no journey runs. */
const AutoInvestOffScreen = ({ route }: ScreenProps<'AutoInvestOffScreen'>) => {
  const report = useFlowReport('AutoInvestOffScreen', { startsFlow: 'client-new' })
  useEffect(() => {
    // The link's parameters travel with the report. Without their `portfolioId`, `complete` would
    // land on the dashboard instead of the portfolio.
    report('next', route.params)
  }, [])
  return null
}

/**
 * Turns a map of names and components into a stack, whose first entry is the screen it opens on by
 * default.
 */
const stackOf = (screens: Record<string, unknown>) => {
  // Made once, outside the component that is returned. Made inside it, each draw would yield a new
  // navigator and lose the state of its screens.
  const Stack = createNativeStackNavigator()
  return () => (
    <Stack.Navigator>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component as typeof Nothing} />
      ))}
    </Stack.Navigator>
  )
}

/**
 * The tree opens on Main with the dashboard, hence the start of most expected lines. The name
 * 'Tunnels' matters beyond this test: `clearFlowReport` looks for it, and for 'Auth', among the
 * root's routes to decide whether a journey can still run.
 */
const Root = stackOf({
  Main: stackOf({ DashboardScreen: Nothing, ETFRangeScreen: Nothing }),
  Tunnels: stackOf({
    SupportScreen: Nothing,
    OrdersPlacedScreen: Nothing,
    ReviewOrderScreen,
    AutoInvestOffScreen,
  }),
  Entities: stackOf({ PortfolioScreen: Nothing, SecuritySliceScreen: Nothing }),
  Auth: stackOf({ WelcomeScreen: Nothing, LoginScreen: Nothing }),
  RequiredScreen: Nothing,
})

/** Such as "Main[Dashboard] Tunnels[Support OrdersPlaced]". */
const shown = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, state }) =>
      state ? `${name}[${state.routes.map((route) => route.name).join(' ')}]` : name,
    )
    .join(' ')
    .replaceAll('Screen', '')

/**
 * The async variant also lets promises go on between timers, which a step that awaits several
 * things in turn needs.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds))

/** Lets something happen, draws the result, and runs what follows without a delay. */
const settle = async (happen: () => unknown) => {
  // What `happen` returns is not awaited, so a promise that is still open, such as the phone's
  // answer, can't block the test.
  await act(async () => void happen())
  await pass(0)
}

const support = open('SupportScreen')
const placed = open('OrdersPlacedScreen', { portfolioId })
/**
 * Stands for the second journey. `draw` gives it `openOrders` as its start, so it shows up as
 * OrdersPlaced.
 */
const waiting = { flowName: 'client-support' } as const

let store: AppStore
let stop: () => void
const offered = jest.fn()
/**
 * An empty name means that no journey runs.
 */
const running = () => getCurrentFlow(store.getState())
const begin = (flowName: FlowName, parameters?: FlowParameters) =>
  settle(() => store.dispatch(NavigationActions.setFlow({ flowName, parameters })))
const report = (screen: FlowScreen) =>
  settle(() => store.dispatch(NavigationActions.setFlowScreenEvent({ screen, event: 'next' } as FlowReport)))

/**
 * Uses the running journey's own portfolio, and 12 when it was begun without one, as `waiting` is.
 */
const openOrders: Answer = ({ parameters }) =>
  open('OrdersPlacedScreen', { portfolioId: parameters.portfolioId ?? portfolioId })

/** The table is that of "client-new"; "client-after-login" has no screen, all others open the placed orders. */
const draw = (table: Omit<Flow, 'name'>) => {
  store = configureStore({ reducer: reducers }) as AppStore
  // This lookup takes the place of the real tables, so a test decides how "client-new" answers.
  runFlows(store, (name) => {
    if (name === 'client-new') return { name, ...table }
    return { name, start: name === 'client-after-login' ? end : openOrders, screens: {} }
  })
  // The report is cleared after each navigation change, and only then do the steps that wait for
  // the navigation go on. Without the second call an `onceSettled` step would have nothing to wake
  // it.
  const handleChange = () => {
    clearFlowReport(store, navigationRef.getCurrentRoute()?.name ?? '')
    navigationSettled()
  }
  render(
    <NavigationContainer ref={navigationRef} onStateChange={handleChange}>
      <Root />
    </NavigationContainer>,
    { wrapper: withStore(store) },
  )
}

/** Begins a journey on its first screen, and gives the way to take one step of it after the other. */
const walk = async (parameters: FlowParameters = { portfolioId }, first: Answer = support) => {
  // The table reads this through a function at the time of the report. Put into the table
  // directly, the first value, `stay`, would answer every report.
  let next = stay
  draw({
    start: first,
    screens: { SupportScreen: () => next, RestrictionScreen: placed, ReviewOrderScreen: back },
  })
  await begin('client-new', parameters)
  return async (step: Step) => {
    next = step
    // Forgets the last report. After a step that doesn't move, such as `stay`, nothing else would
    // clear it, and the next one could be taken for a repeat.
    store.dispatch(NavigationActions.setFlowScreenEvent({ screen: '', event: '' }))
    // The report names SupportScreen whatever is on top, since the answer is chosen by the table
    // and not by what is shown.
    await report('SupportScreen')
    return shown()
  }
}

/**
 * Tests queue answers with the `Once` methods. `clearAllMocks` forgets calls but not queued
 * answers, so a test has to use up all that it queues.
 */
const askPhone = jest.spyOn(PushNotificationService, 'needPermissionsRequestAsync')
const openURL = jest.spyOn(links, 'openURL')

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  stop = onOffer(offered)
})
afterEach(() => {
  stop()
  jest.useRealTimers()
})

test('a journey walks every kind of step', async () => {
  const take = await walk()
  expect(shown()).toBe('Main[Dashboard] Tunnels[Support]')
  expect(await take(stay)).toBe('Main[Dashboard] Tunnels[Support]')
  expect(await take(placed)).toBe('Main[Dashboard] Tunnels[Support OrdersPlaced]')
  // Opening a screen that lies further down in the same stack drops those above it, while `push`
  // in the next step adds a second Tunnels stack.
  expect(await take(support)).toBe('Main[Dashboard] Tunnels[Support]')
  expect(await take(push('SupportScreen'))).toBe('Main[Dashboard] Tunnels[Support] Tunnels[Support]')
  expect(await take(back)).toBe('Main[Dashboard] Tunnels[Support]')
  expect(await take(openIn('Root', 'RequiredScreen'))).toBe('Main[Dashboard] Tunnels[Support] Required')
  expect(await take(pushIn('Root', 'RequiredScreen'))).toBe(
    'Main[Dashboard] Tunnels[Support] Required Required',
  )
  // Although Tunnels is gone, the journey goes on, because an Auth route also counts as a place
  // where one can run. The steps below depend on that.
  expect(await take(resetTo({ root: 'Auth', screens: [{ name: 'WelcomeScreen' }] }))).toBe('Auth[Welcome]')
  expect(await take(openIn('Auth', 'LoginScreen'))).toBe('Auth[Welcome Login]')
  expect(await take(showAlone('SupportScreen'))).toBe('Tunnels[Support]')
  // RestrictionScreen is in no navigator: reporting as a screen needs only its entry in the table,
  // which here opens the placed orders.
  expect(await take(reportAs('RestrictionScreen', 'next', { orderId: 7 }))).toBe(
    'Tunnels[Support OrdersPlaced]',
  )
  expect(await take(showAboveDashboard('SupportScreen'))).toBe('Main[Dashboard] Tunnels[Support]')

  await take(inOrder(dispatch(AppActions.setPushNotificationSkip()), setParameters({ securityId: 3 })))
  expect(store.getState().app.isPushSkipping).toBe(true)
  // 12 comes from the beginning, 7 from `reportAs` above and 3 from `setParameters`: each adds to
  // the parameters and keeps the others.
  expect(getParameters(store.getState())).toEqual({ portfolioId, orderId: 7, securityId: 3 })

  openURL.mockResolvedValueOnce(true)
  await take(openAddress('https://bank.example/authorise'))
  expect(openURL).toHaveBeenCalledWith('https://bank.example/authorise')

  // The first answer leads to `needed`, which opens the orders; the second leads to `otherwise`,
  // which goes back from them.
  askPhone.mockResolvedValueOnce(true).mockResolvedValueOnce(false)
  const ask = askPushPermission({ needed: placed, otherwise: back })
  expect(await take(ask)).toBe('Main[Dashboard] Tunnels[Support OrdersPlaced]')
  expect(await take(ask)).toBe('Main[Dashboard] Tunnels[Support]')

  // `end` comes first, so the journey is over before the move. The offer's wait starts only after
  // the navigation has settled, and the watch for an ended journey starts there too, so this
  // ending doesn't cancel its own offer.
  const ending = inOrder(end, portfolioAlone(portfolioId), onceSettled(offer('addFunds', portfolioId), 500))
  expect(await take(ending)).toBe('Main[Dashboard] Entities[Portfolio]')
  expect(running()).toBe('')
  // `take` has already let the move settle without time passing, so the 500 milliseconds count
  // from here: nothing at 499, the offer at 500.
  await pass(499)
  expect(offered).not.toHaveBeenCalled()
  await pass(1)
  expect(offered.mock.calls).toEqual([[{ kind: 'addFunds', portfolioId }]])

  await begin('client-new')
  // Leaving Tunnels for the tab ends "client-new" through `clearFlowReport`, and the waiting
  // journey starts afterwards.
  expect(await take(inOrder(tabAlone('ETFRangeScreen'), onceSettled(start(waiting))))).toBe(
    'Main[ETFRange] Tunnels[OrdersPlaced]',
  )
  expect(running()).toBe('client-support')
})

describe('an ending leaves no screen of the journey', () => {
  const tunnels: StackEntry = { root: 'Tunnels', screens: [{ name: 'SupportScreen' }] }
  const slice = { name: 'SecuritySliceScreen', params: { portfolioId, securityId: 3 } } as const
  // The slice lies above the portfolio page, so a right landing has to drop it too, not just the
  // journey's own stack.
  const pages: StackEntry = {
    root: 'Entities',
    screens: [{ name: 'PortfolioScreen', params: { portfolioId } }, slice],
  }
  const onPortfolio = 'Main[Dashboard] Entities[Portfolio]'

  // The columns are the stack the journey begins on, its parameters, the ending and what is left.
  // `finish` lands on the portfolio if the parameters name one, else on the dashboard, unless the
  // ending brings its own landing. It starts `nextFlow` only for an ending that hands over, which
  // `giveUp` doesn't, so nothing runs afterwards.
  test.each<[string, StackEntry[], FlowParameters, Step, string]>([
    ['begun above the portfolio', [dashboard, pages, tunnels], { portfolioId }, complete, onPortfolio],
    ['begun by a link', [dashboard, tunnels], { portfolioId }, complete, onPortfolio],
    ['shown alone', [tunnels], { portfolioId }, complete, onPortfolio],
    ['pushed several times', [dashboard, tunnels, pages, tunnels], { portfolioId }, complete, onPortfolio],
    ['without a portfolio', [dashboard, pages, tunnels], {}, complete, 'Main[Dashboard]'],
    ['without a portfolio, shown alone', [tunnels], {}, complete, 'Main[Dashboard]'],
    [
      'with a landing of its own',
      [dashboard, tunnels],
      {},
      completeOn('Entities', slice.name, slice.params),
      'Main[Dashboard] Entities[SecuritySlice]',
    ],
    [
      'given up while another waits',
      [dashboard, tunnels],
      { portfolioId, nextFlow: waiting },
      giveUp,
      onPortfolio,
    ],
  ])('%s', async (_, stack, parameters, ending, left) => {
    const take = await walk(parameters, resetTo(...stack))
    expect(await take(ending)).toBe(left)
    expect(running()).toBe('')
  })

  test('the page that lay below stays, and learns that it may ask for a review', async () => {
    const take = await walk({ portfolioId }, resetTo(dashboard, pages, tunnels))
    // The route of the portfolio page, below the slice. A route keeps its key for as long as it
    // lives, so the same key after the ending proves that the page was kept and not opened anew.
    const key = navigationRef.getRootState()?.routes[1]?.state?.routes[0]?.key
    await take(completeWith({ needToRequestReview: true }))
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      key,
      params: { portfolioId, needToRequestReview: true },
    })
  })

  test('the journey that waited begins where the first would have landed', async () => {
    const nextFlow = { ...waiting, parameters: { portfolioId: 13 } }
    const take = await walk({ portfolioId, nextFlow }, resetTo(dashboard, pages, tunnels))
    expect(await take(complete)).toBe('Main[Dashboard] Entities[Portfolio] Tunnels[OrdersPlaced]')
    // The first journey's portfolio 12 decided the landing; the second runs with its own 13, and
    // nothing of the first's parameters is left.
    expect([running(), getParameters(store.getState())]).toEqual(['client-support', { portfolioId: 13 }])
  })
})

describe('a journey that another interrupts goes on when the client comes back to it', () => {
  const other = { portfolioId: 13 }
  const openPage = () => settle(() => navigate('Entities', 'PortfolioScreen', other))

  // The last column is how often the client must go back. An interrupting journey gets a Tunnels
  // stack of its own, since `move` pushes for a journey that has no screen yet, so each one costs
  // a press, as does the page opened in between.
  test.each<[string, Answer, () => unknown, string, number]>([
    [
      'from its screen',
      support,
      () => begin('client-support', other),
      'Main[Dashboard] Tunnels[Support] Tunnels[OrdersPlaced]',
      1,
    ],
    [
      'with a screen of the same name',
      placed,
      () => begin('client-support', other),
      'Main[Dashboard] Tunnels[OrdersPlaced] Tunnels[OrdersPlaced]',
      1,
    ],
    [
      'which is interrupted in turn',
      support,
      async () => {
        await begin('client-support', other)
        await begin('client-registration', other)
      },
      'Main[Dashboard] Tunnels[Support] Tunnels[OrdersPlaced] Tunnels[OrdersPlaced]',
      2,
    ],
    [
      'of the same kind, from a page above it',
      support,
      async () => {
        await openPage()
        await begin('client-new', other)
      },
      'Main[Dashboard] Tunnels[Support] Entities[Portfolio] Tunnels[Support]',
      2,
    ],
  ])('%s', async (_, first, interrupt, above, presses) => {
    const take = await walk({ portfolioId }, first)
    const place = navigationRef.getCurrentRoute()
    await interrupt()
    expect([shown(), getParameters(store.getState())]).toEqual([above, other])
    for (let press = 0; press < presses; press += 1) await settle(goBack)
    // The whole route is compared, key included, so another screen of the same name wouldn't pass.
    // That matters for the case with two OrdersPlaced screens.
    expect(navigationRef.getCurrentRoute()).toEqual(place)
    expect([running(), getParameters(store.getState())]).toEqual(['client-new', { portfolioId }])
    // Shows that the journey can still answer a report, and isn't just named as running.
    expect(await take(openIn('Root', 'RequiredScreen'))).toMatch(/Required$/)
  })

  test('or at once, when the other ends without a screen', async () => {
    const take = await walk()
    await begin('client-after-login')
    // The other journey starts with `end` and never navigates, so no change of the navigation
    // brings the first one back; the store does so by itself.
    expect(running()).toBe('client-new')
    expect(await take(placed)).toBe('Main[Dashboard] Tunnels[Support OrdersPlaced]')
  })

  test('but not when its screens are gone', async () => {
    await walk()
    await begin('client-support')
    // The new stack looks like the first journey's but has a key of its own. After going back no
    // Tunnels route is left, so `clearFlowReport` leaves the journeys altogether.
    await settle(() => reset([dashboard, { root: 'Tunnels', screens: [{ name: 'SupportScreen' }] }]))
    await settle(goBack)
    expect([shown(), running()]).toEqual(['Main[Dashboard]', ''])
  })
})

describe('after a wait nothing follows', () => {
  // Name and table are the same as before, so comparing names wouldn't notice the change. The
  // run's `watch` has to.
  const restart = async () => {
    store.dispatch(NavigationActions.resetFlow())
    await begin('client-new')
  }

  test.each<[string, () => unknown]>([
    ['when another journey runs', () => begin('client-support')],
    ['when the client has gone back', () => settle(goBack)],
    ['when the same journey has begun anew', restart],
  ])("the phone's answer, %s", async (_, meanwhile) => {
    // Replaced by the promise's `resolve` once the promise is made, so the test chooses when the
    // phone answers.
    let answer = (_isNeeded: boolean) => {}
    askPhone.mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve
      }),
    )
    const take = await walk()
    // `showAlone` would remove Main from the stack, so the step couldn't be carried out unnoticed.
    await take(askPushPermission({ needed: showAlone('SupportScreen'), otherwise: stay }))
    await meanwhile()
    const before = shown()
    await settle(() => answer(true))
    expect(shown()).toBe(before)
  })

  test.each<[string, () => unknown]>([
    ['when the client has left the page', () => settle(goBack)],
    [
      'when another journey has begun',
      () => store.dispatch(NavigationActions.setFlow({ flowName: 'client-new', screen: 'BuySellScreen' })),
    ],
    ['when the client has signed out', session.end],
  ])('a move, %s', async (_, meanwhile) => {
    const ending = inOrder(complete, onceSettled(offer('savingsPlan', portfolioId), 500))
    // With `startsMidway`, the case that names BuySellScreen acts as a report of a screen outside
    // the table, which leads to `stay`. The page remains the same there, so only the watch on
    // journeys can hold the offer back, not the comparison of route keys.
    draw({ startsMidway: true, start: support, screens: { SupportScreen: ending } })
    await begin('client-new', { portfolioId })
    await report('SupportScreen')
    await meanwhile()
    // The full delay, after which the offer would have been made if nothing had happened
    // meanwhile.
    await pass(500)
    expect(offered).not.toHaveBeenCalled()
  })
})

test("an address that can't be opened is told, and tried again at the next press", async () => {
  const toast = jest.spyOn(NotificationService, 'showError')
  openURL.mockResolvedValueOnce(false).mockResolvedValueOnce(true)
  const take = await walk()
  await take(openAddress('https://bank.example/authorise'))
  expect(toast).toHaveBeenCalledWith('Something went wrong')
  // Reports the same event again without the clearing that `take` does. It is answered only
  // because `openAddress` clears the report itself after a failure.
  await report('SupportScreen')
  expect(openURL).toHaveBeenCalledTimes(2)
})

describe('a screen reports while it opens', () => {
  const review = { name: 'ReviewOrderScreen', params: { orderId: 7 } } as const

  // The table answers ReviewOrderScreen with `back`, so the screen is closed by its own report and
  // the stack looks as it did before the step.
  test.each<[string, Step, string]>([
    ['in a stack that is open', open(review.name, review.params), 'Main[Dashboard] Tunnels[Support]'],
    ['as the first of a new stack', push(review.name, review.params), 'Main[Dashboard] Tunnels[Support]'],
    [
      'above another screen of a new stack',
      resetTo(dashboard, { root: 'Tunnels', screens: [{ name: 'SupportScreen' }, review] }),
      'Main[Dashboard] Tunnels[Support]',
    ],
  ])('%s', async (_, step, left) => {
    const take = await walk()
    expect(await take(step)).toBe(left)
    // Only the first call is checked, since the effect runs twice.
    expect(reported).toHaveBeenNthCalledWith(1, true)
  })

  test('but not from below another screen', async () => {
    const take = await walk()
    // ReviewOrderScreen lies below here. If its report were answered, `back` would close the
    // SupportScreen above it.
    const step = resetTo({ root: 'Tunnels', screens: [review, { name: 'SupportScreen' }] })
    expect(await take(step)).toBe('Tunnels[ReviewOrder Support]')
  })

  test.each<[string, () => void]>([
    ['opened', () => navigate('Tunnels', 'AutoInvestOffScreen', { portfolioId })],
    [
      'reset to',
      () =>
        reset([
          dashboard,
          { root: 'Tunnels', screens: [{ name: 'AutoInvestOffScreen', params: { portfolioId } }] },
        ]),
    ],
  ])('and starts its journey midway when a link has %s it', async (_, follow) => {
    // No journey is begun by hand. The link's report starts it, `support` is left out as the first
    // step, and `complete` lands on the portfolio named in the link.
    draw({ startsMidway: true, start: support, screens: { AutoInvestOffScreen: complete } })
    await settle(follow)
    expect(shown()).toBe('Main[Dashboard] Entities[Portfolio]')
  })
})
