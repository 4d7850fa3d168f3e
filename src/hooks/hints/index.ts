export { useHintIO } from './useHintIO'
