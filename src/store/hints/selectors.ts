import type { RootState } from '../types'

/** Whether the client has seen that hint. */
export const isShownHint = (state: RootState, key: string) => state.hints.items[key] ?? false
