export type { AppDispatch, AppStore, RootState } from './types'
export type { StoreLinks } from './links'
