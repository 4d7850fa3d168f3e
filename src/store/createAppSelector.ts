import { createSelector } from '@reduxjs/toolkit'
import type { RootState } from './types'

/**
 * Makes memoised selectors: the result is worked out anew only when what an input selector returns has changed
 * by identity. Each set of arguments is remembered, so that two cards with two ids don't push each other out.
 */
export const createAppSelector = createSelector.withTypes<RootState>()

// What the built selector is asked for, as an input of its own.
export const getId = (_state: RootState, id: number) => id
export const getOptionalId = (_state: RootState, id?: number) => id
export const getSecondId = (_state: RootState, _firstId: number, secondId: number) => secondId
export const getString = (_state: RootState, text: string) => text
