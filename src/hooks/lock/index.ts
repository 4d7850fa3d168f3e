export { getChangedAgreements } from './agreements'
export type { AppLock } from './useAppLock'
export { useAppLock } from './useAppLock'
