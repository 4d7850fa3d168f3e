export { isHintDue, isShownHint } from './selectors'
export type { Hint } from './slice'
export { HintActions, reducer } from './slice'
