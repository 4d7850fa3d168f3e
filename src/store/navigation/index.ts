export type { FlowParameters, FlowRequest } from './parameters'
export { getCurrentEvent, getCurrentFlow, getCurrentScreen, getParameters } from './selectors'
export type { FlowState } from './slice'
export { NavigationActions, reducer } from './slice'
