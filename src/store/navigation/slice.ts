import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { FlowEvent, FlowName, FlowReport, FlowScreen } from '@/services'
import type { FlowParameters, FlowRequest } from './parameters'

/** The guided journey that runs; its name is empty when none does. */
export interface FlowState {
  name: FlowName | ''
  parameters?: FlowParameters
  /** The screen that reported last, and what. */
  screen: FlowScreen | ''
  event: FlowEvent | ''
}

/** What a screen has reported. An empty report clears the last one. */
type Report = (FlowReport | { screen: ''; event: '' }) & { parameters?: FlowParameters }

/** A journey with the root routes, by key, that hold its screens. */
interface Journey {
  flow: FlowState
  stacks: string[]
}

interface NavigationState extends Journey {
  /**
   * The key of the root route on show if it holds a journey's screens; empty on any other page, even one above them.
   */
  shownStack: string
  /** Counts the journeys that have begun. */
  begun: number
  /**
   * Journeys from within which another was begun, the latest last. Each goes on once the client is back on its
   * screens.
   */
  interrupted: Journey[]
}

const noFlow: FlowState = { name: '', screen: '', event: '' }

const initialState: NavigationState = {
  flow: noFlow,
  stacks: [],
  shownStack: '',
  begun: 0,
  interrupted: [],
}

/** Takes up the interrupted journey on whose screens the client stands, if any. Those begun from it are gone. */
const resume = (state: NavigationState) => {
  const at = state.interrupted.findIndex(({ stacks }) => stacks.includes(state.shownStack))
  const [journey] = at < 0 ? [] : state.interrupted.splice(at)
  if (!journey) return false
  state.flow = { ...journey.flow, screen: '', event: '' }
  state.stacks = journey.stacks
  return true
}

const slice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    setFlow: (state, { payload }: PayloadAction<FlowRequest>) => {
      const { flowName, parameters, screen = '', event = '' } = payload
      const { flow, stacks, shownStack } = state
      // On a page above the journey's screens, the same journey started again is a second one.
      const hasLeft = !screen && stacks.length > 0 && !stacks.includes(shownStack)
      if (flowName !== flow.name || hasLeft) {
        if (stacks.length > 0) state.interrupted.push({ flow, stacks })
        state.stacks = []
        state.begun += 1
      }
      state.flow = { name: flowName, parameters, screen, event }
    },
    // A key that is given replaces the old value also when it is null or undefined.
    setFlowScreenEvent: ({ flow }, { payload }: PayloadAction<Report>) => {
      flow.screen = payload.screen
      flow.event = payload.event
      flow.parameters = { ...flow.parameters, ...payload.parameters }
    },
    setFlowParameters: ({ flow }, { payload }: PayloadAction<{ parameters: FlowParameters }>) => {
      flow.parameters = { ...flow.parameters, ...payload.parameters }
    },
    resetFlow: (state) => {
      state.flow = noFlow
      state.stacks = []
      resume(state)
    },
    /**
     * Called after every move, which has answered the last report. Takes the keys of the root routes, with an empty
     * text for each one that holds no journey.
     */
    followMove: (state, { payload: routes }: PayloadAction<string[]>) => {
      const shown = routes.at(-1) ?? ''
      state.flow.screen = ''
      state.flow.event = ''
      state.shownStack = shown
      state.interrupted = state.interrupted.filter(({ stacks }) => stacks.some((key) => routes.includes(key)))
      if (!shown || state.stacks.includes(shown) || resume(state)) return
      if (state.flow.name) state.stacks.push(shown)
    },
    /** No screen of any journey is left. */
    leaveFlows: () => initialState,
  },
})

export const NavigationActions = slice.actions
export const reducer = slice.reducer
