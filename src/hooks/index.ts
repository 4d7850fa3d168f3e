export { messageError, useAppDispatch, useAppSelector, useIO } from './io'
