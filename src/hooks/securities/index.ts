export { useSecurityIO } from './useSecurityIO'
