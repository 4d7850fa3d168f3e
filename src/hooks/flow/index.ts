export { startUnasked } from './startUnasked'
export { useBackBlocker } from './useBackBlocker'
export { useFlowReport } from './useFlowReport'
export { useOnFocus } from './useOnFocus'
