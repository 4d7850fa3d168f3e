import { defaultErrorMessage } from '@/api'
import { crash, links } from '@/device'
import { PushNotificationService } from '@/hooks'
import {
  afterNavigation,
  dashboard,
  goBack,
  leaveTunnels,
  NotificationService,
  navigate,
  navigationRef,
  push,
  reset,
  session,
  wait,
} from '@/services'
import type { AppDispatch, FlowParameters, RootState } from '@/store'
import { hasFlowScreen, isWithinFlow, NavigationActions } from '@/store'
import { makeOffer } from './offers'
import type { Ending, Place, Step } from './steps'
import { onceSettled, portfolioAlone, resetTo, start } from './steps'

/** The journey whose step is carried out. */
interface Run {
  dispatch: AppDispatch
  getState: () => RootState
  /** The journey's parameters, as they were when the step was chosen. */
  parameters: FlowParameters
  /**
   * Call it before a wait, and call what it returns afterwards: true means that a journey has ended or begun
   * meanwhile.
   */
  watch: () => () => boolean
}

const moves = { open: navigate, push } as Record<
  'open' | 'push',
  (...place: [string, string, object?]) => void
>

const move = ({ do: kind, root, screen, params }: Extract<Step, { do: 'open' | 'push' }>, run: Run) => {
  const state = run.getState()
  // A journey that was begun from within another has a stack of its own, so that the other's screens stay as they
  // are.
  const needsStack = root === 'Tunnels' && isWithinFlow(state) && !hasFlowScreen(state)
  moves[needsStack ? 'push' : kind](root, screen, params)
}

const getLanding = ({ landing, needToRequestReview }: Ending, { portfolioId }: FlowParameters): Place => {
  if (landing) return landing
  return portfolioId === undefined
    ? { root: 'Main', screen: 'DashboardScreen' }
    : { root: 'Entities', screen: 'PortfolioScreen', params: { portfolioId, needToRequestReview } }
}

const finish = (ending: Ending, run: Run) => {
  const { nextFlow, portfolioId } = run.parameters
  run.dispatch(NavigationActions.resetFlow())
  if (ending.handsOver && nextFlow) {
    perform(portfolioId === undefined ? resetTo(dashboard) : portfolioAlone(portfolioId), run)
    perform(onceSettled(start(nextFlow)), run)
  } else {
    leaveTunnels()
    perform({ do: 'open', ...getLanding(ending, run.parameters) }, run)
  }
}

const openAddress = async (address: string, run: Run) => {
  if (await links.openURL(address)) return
  NotificationService.showError(defaultErrorMessage)
  // A move would have cleared the report. If it stayed, the next press would count as a repeat.
  run.dispatch(NavigationActions.setFlowScreenEvent({ screen: '', event: '' }))
}

const askPushPermission = async (needed: Step, otherwise: Step, run: Run) => {
  const isOver = run.watch()
  const isNeeded = await PushNotificationService.needPermissionsRequestAsync()
  if (!isOver()) perform(isNeeded ? needed : otherwise, run)
}

const performOnceSettled = async (step: Step, delay: number, run: Run) => {
  const isSignedOut = session.watch()
  await new Promise<void>(afterNavigation)
  // Watched only from here on, since the move itself may have ended the journey.
  const isOver = run.watch()
  const shown = navigationRef.getCurrentRoute()?.key
  // Waits even without a delay, because a stack that was open already reports its own change a moment later.
  await wait(delay)
  if (!isSignedOut() && !isOver() && navigationRef.getCurrentRoute()?.key === shown) perform(step, run)
}

/** Does what a table says: the one place where journeys navigate and dispatch. */
export const perform = (step: Step, run: Run): unknown => {
  switch (step.do) {
    case 'open':
    case 'push':
      return move(step, run)
    case 'reset':
      return reset(step.stack, { keepsPages: true })
    case 'back':
      return goBack()
    case 'complete':
      return finish(step, run)
    case 'end':
      return run.dispatch(NavigationActions.resetFlow())
    case 'start':
      return run.dispatch(NavigationActions.setFlow(step.request))
    case 'report':
      return run.dispatch(
        NavigationActions.setFlowScreenEvent({ ...step.report, parameters: step.parameters }),
      )
    case 'dispatch':
      return run.dispatch(step.action)
    case 'openAddress':
      return openAddress(step.address, run).catch(crash.captureException)
    case 'offer':
      return makeOffer(step.offer)
    case 'askPushPermission':
      return askPushPermission(step.needed, step.otherwise, run).catch(crash.captureException)
    case 'onceSettled':
      return performOnceSettled(step.step, step.delay, run).catch(crash.captureException)
    case 'several':
      for (const each of step.steps) perform(each, run)
      return
    case 'stay':
  }
}
