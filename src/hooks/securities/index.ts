export { useFoundSecurities } from './useFoundSecurities'
export { useSecurityIO } from './useSecurityIO'
