import type { AppStore } from '@/store'
import { getCurrentEvent, getCurrentFlow, getCurrentScreen, getParameters } from '@/store'
import type { Flow } from './createFlow'
import { answerReport, answerStart } from './createFlow'
import { perform } from './perform'

/**
 * Listens to the store itself, not in a React effect: a screen may report while it opens, before the
 * navigation clears the report. Only the running journey costs anything.
 */
export const runFlows = (store: AppStore, flows: Flow[]) => {
  const byName = new Map<string, Flow>(flows.map((flow) => [flow.name, flow]))
  let seen = { name: '', screen: '', event: '' }

  return store.subscribe(() => {
    const state = store.getState()
    const now = {
      name: getCurrentFlow(state),
      screen: getCurrentScreen(state),
      event: getCurrentEvent(state),
    }
    const before = seen
    if (now.name === before.name && now.screen === before.screen && now.event === before.event) return
    // Noted first: what the steps below dispatch comes back here.
    seen = now

    const flow = byName.get(now.name)
    if (!flow) return
    const journey = { parameters: getParameters(state), state, event: now.event }
    const hasStarted = now.name !== before.name
    const hasReported =
      hasStarted || now.screen !== before.screen || (!flow.ignoresRepeats && now.event !== before.event)

    if (now.screen !== '' && hasReported) perform(answerReport(flow, now.screen, journey), store.dispatch)
    if (hasStarted && !(flow.startsMidway && now.screen !== ''))
      perform(answerStart(flow, journey), store.dispatch)
  })
}
