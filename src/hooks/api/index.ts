export { useBaseURL } from './useBaseURL'
