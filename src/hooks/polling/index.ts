export type { Attempt } from './createPolling'
export { useRetryAction } from './useRetryAction'
