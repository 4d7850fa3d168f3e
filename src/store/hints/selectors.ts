import { hasLoaded } from '../loaded/selectors'
import type { RootState } from '../types'

/** Whether the client has seen that hint. */
export const isShownHint = (state: RootState, key: string) => state.hints.items[key] ?? false

/** Whether the hint is still to be shown. Not while the hints aren't loaded: the client may have seen it years ago. */
export const isHintDue = (state: RootState, key: string) =>
  hasLoaded(state, 'hints/items') && !isShownHint(state, key)
