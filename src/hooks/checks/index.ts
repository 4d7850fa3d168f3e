export type { CheckState } from './useCheck'
export { useCheck } from './useCheck'
export { useIdentityCheck } from './useIdentityCheck'
