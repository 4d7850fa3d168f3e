export { useAppRefresh } from './useAppRefresh'
export { useAppUpdate } from './useAppUpdate'
export { useOnChange } from './useOnChange'
export { useVisitorRefresh } from './useVisitorRefresh'
