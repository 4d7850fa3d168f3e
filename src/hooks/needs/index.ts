export { useKnown } from './useKnown'
