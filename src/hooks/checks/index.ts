export type { CheckState } from './useCheck'
export { useCheck } from './useCheck'
export { useDocumentCheck } from './useDocumentCheck'
export { useIdentityCheck } from './useIdentityCheck'
