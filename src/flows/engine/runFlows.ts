import { shallowEqual } from 'react-redux'
import { defaultErrorMessage } from '@/api'
import { crash } from '@/device'
import type { FlowName } from '@/services'
import { NotificationService } from '@/services'
import type { AppStore, RootState } from '@/store'
import {
  getBegunFlows,
  getCurrentEvent,
  getCurrentFlow,
  getCurrentScreen,
  getParameters,
  isKnown,
  learn,
  NavigationActions,
} from '@/store'
import type { Flow } from './createFlow'
import { answerReport, answerStart } from './createFlow'
import { perform } from './perform'
import type { Step } from './steps'

const read = (state: RootState) => ({
  begun: getBegunFlows(state),
  name: getCurrentFlow(state),
  screen: getCurrentScreen(state),
  event: getCurrentEvent(state),
  parameters: getParameters(state),
})

type Seen = ReturnType<typeof read>

const nothing: Seen = { begun: 0, name: '', screen: '', event: '', parameters: {} }

const leadsOn = (step: Step): boolean =>
  step.do === 'several' ? step.steps.some(leadsOn) : step.do !== 'stay' && step.do !== 'dispatch'

/**
 * Listens to the store itself, not in a React effect: a screen may report while it opens, before the
 * navigation clears the report. Only the running journey costs anything.
 */
export const runFlows = (store: AppStore, findFlow: (name: FlowName) => Flow | undefined) => {
  let seen = nothing
  let changesOfJourney = 0
  /**
   * The last answer has left the client where they were. Only then do new parameters count as a report: those
   * that an answer sets itself, or the screen that it opens, would run it a second time.
   */
  let isAtRest = true

  const watch = () => {
    const changes = changesOfJourney
    return () => changes !== changesOfJourney
  }

  /** A journey has started that begins once its needs are known. */
  let isWaiting = false

  const beginOnceKnown = async (flow: Flow) => {
    const isOver = watch()
    const started = seen
    isWaiting = true
    const isAllKnown = await store.dispatch(learn(flow.needs ?? [], started.parameters))
    if (isOver()) return
    isWaiting = false
    if (isAllKnown) return guarded(() => answer(started, nothing))
    store.dispatch(NavigationActions.resetFlow())
    NotificationService.showError(defaultErrorMessage)
  }

  const react = () => {
    const before = seen
    // Noted first, because what the steps below dispatch calls this function again.
    seen = read(store.getState())
    if (seen.name !== before.name || seen.begun !== before.begun) {
      changesOfJourney += 1
      isWaiting = false
    }
    if (!isWaiting) answer(seen, before)
  }

  const answer = ({ begun, name, screen, event, parameters }: Seen, before: Seen) => {
    const state = store.getState()
    // The name doesn't tell: it also changes when an interrupted journey goes on.
    const hasStarted = begun !== before.begun
    if (name === '' || (screen === '' && !hasStarted)) return

    const flow = findFlow(name)
    if (!flow) return
    if (hasStarted && !isKnown(state, flow.needs ?? [], parameters)) {
      beginOnceKnown(flow)
      return
    }
    const hasReported =
      hasStarted ||
      screen !== before.screen ||
      (!flow.ignoresRepeats && event !== before.event) ||
      (flow.watchesParameters && isAtRest && !shallowEqual(parameters, before.parameters))

    const journey = { parameters, state, event }
    const carryOut = (step: Step) => {
      isAtRest = false
      perform(step, { ...store, parameters, watch })
      isAtRest = !leadsOn(step)
    }
    try {
      if (screen !== '' && hasReported) carryOut(answerReport(flow, screen, journey))
      if (hasStarted && !(flow.startsMidway && screen !== '')) carryOut(answerStart(flow, journey))
    } catch (error) {
      // If the start or the report stayed in the store, the next press would count as a repeat.
      const { resetFlow, setFlowScreenEvent } = NavigationActions
      store.dispatch(hasStarted ? resetFlow() : setFlowScreenEvent({ screen: '', event: '' }))
      throw error
    }
  }

  // An error must not reach the code that has dispatched the action, which may just have moved money.
  const guarded = (step: () => void) => {
    try {
      step()
    } catch (error) {
      crash.captureException(error)
      NotificationService.showError(defaultErrorMessage)
    }
  }
  return store.subscribe(() => guarded(react))
}
