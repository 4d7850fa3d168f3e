/*
 * Finds the unsettled change of this kind and subject, or null without one.
 */
import type { RootState } from '../types'
import type { ChangeName } from './slice'
import { getChangeKey } from './slice'

export const getUnsettledChange = (state: RootState, name: ChangeName) =>
  state.unsettledChanges.items[getChangeKey(name)] ?? null
