export { getProjection } from './selectors'
export { ProjectionActions, reducer } from './slice'
