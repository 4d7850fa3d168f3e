export { useAppRefresh } from './useAppRefresh'
export { useAppUpdate } from './useAppUpdate'
