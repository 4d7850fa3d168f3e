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

/** An empty one clears the last. */
type Report = (FlowReport | { screen: ''; event: '' }) & { parameters?: FlowParameters }

const noFlow: FlowState = { name: '', screen: '', event: '' }

const initialState = { flow: noFlow }

const slice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    setFlow: (state, { payload }: PayloadAction<FlowRequest>) => {
      const { flowName, parameters, screen = '', event = '' } = payload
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
    },
  },
})

export const NavigationActions = slice.actions
export const reducer = slice.reducer
