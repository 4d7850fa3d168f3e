export { messageError } from './messageError'
export { useAppDispatch } from './useAppDispatch'
export { useAppSelector } from './useAppSelector'
export { useIO } from './useIO'
