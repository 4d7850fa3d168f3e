import type { RootState } from '../types'
import { isLoaded } from '../unloaded'

/** Whether the client has seen that hint. */
export const isShownHint = (state: RootState, key: string) => state.hints.items[key] ?? false

/** Hints that couldn't be loaded say nothing: the client may have seen this one years ago. */
export const isHintDue = (state: RootState, key: string) =>
  isLoaded(state.hints.items) && !isShownHint(state, key)
