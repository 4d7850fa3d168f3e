export { isAllowedISA, isAllowedSIPP } from './rights'
export { useClient } from './useClient'
