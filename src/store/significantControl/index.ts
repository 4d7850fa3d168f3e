export { getSignificantControls } from './selectors'
export { reducer, SignificantControlActions } from './slice'
