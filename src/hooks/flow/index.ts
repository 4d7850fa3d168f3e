export { useBackBlocker } from './useBackBlocker'
export { useFlowReport } from './useFlowReport'
