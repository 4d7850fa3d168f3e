export { getOpenChange } from './selectors'
export type { ChangeName, OpenChange } from './slice'
export { getChangeKey, OpenChangeActions, reducer } from './slice'
