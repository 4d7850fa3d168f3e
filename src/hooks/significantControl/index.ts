export { useSignificantControlIO } from './useSignificantControlIO'
