import type { UnknownAction } from '@reduxjs/toolkit'
import { combineReducers } from '@reduxjs/toolkit'
import { reducers } from './reducers'
import type { RootState } from './types'

const reduce = combineReducers(reducers)

/** For tests: the whole state after these actions, from the initial one. */
export const stateAfter = (...actions: UnknownAction[]): RootState =>
  actions.reduce(reduce, reduce(undefined, { type: 'start' }))
