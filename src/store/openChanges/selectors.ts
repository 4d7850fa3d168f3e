import type { RootState } from '../types'
import type { ChangeName } from './slice'
import { getChangeKey } from './slice'

export const getOpenChange = (state: RootState, name: ChangeName) =>
  state.openChanges.items[getChangeKey(name)] ?? null
