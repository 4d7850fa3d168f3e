export { useAppDispatch } from './useAppDispatch'
export { useAppSelector } from './useAppSelector'
export { useAppStore } from './useAppStore'
export { useIO } from './useIO'
