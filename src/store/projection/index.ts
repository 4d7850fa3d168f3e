export { getProjection } from './selectors'
export type { ProjectionState } from './slice'
export { ProjectionActions, reducer } from './slice'
