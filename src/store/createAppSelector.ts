import { createSelector } from '@reduxjs/toolkit'
import { session } from '@/services'
import type { RootState } from './types'

const create = createSelector.withTypes<RootState>()

/**
 * Makes memoised selectors: the result is worked out anew only when what an input selector returns has changed
 * by identity. Each set of arguments is remembered, so that two cards with two ids don't push each other out.
 * A sign-out makes them anew: else each would hold on to its last result.
 */
export const createAppSelector = ((...parts: Parameters<typeof create>) => {
  let select = create(...parts)
  session.onEnd(() => {
    select = create(...parts)
  })
  return (...given: Parameters<typeof select>) => select(...given)
}) as unknown as typeof create

// Input selectors that pass on an argument of the selector.
export const getId = (_state: RootState, id: number) => id
export const getOptionalId = (_state: RootState, id?: number) => id
export const getSecondId = (_state: RootState, _firstId: number, secondId: number) => secondId
export const getString = (_state: RootState, text: string) => text
