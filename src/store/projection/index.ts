export { getProjection, hasProjectionFailed } from './selectors'
export { ProjectionActions, reducer } from './slice'
