export { isHintDue, isShownHint } from './selectors'
export { HintActions, reducer } from './slice'
