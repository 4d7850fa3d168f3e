export type { AppDispatch, AppStore, RootState } from './types'
export type { StoreLinks } from './links'
export { createAppSelector, getId, getOptionalId, getSecondId, getString } from './createAppSelector'
export { createLoader } from './loader'
