import type { Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import type { reducers } from './reducers'

export type RootState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> }

/** Takes actions, and loaders such as `fetchOptionsIO()`, whose promise it returns. */
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>

export type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: AppDispatch }
