import type { Load } from './useIO'

/**
 * Runs a load that a press waits for, and tells of every failure at once. The shared check keeps silent about some, such
 * as a token that couldn't be renewed: the press would seem to have done nothing.
 */
export const loadForPress = <Answer>(load: (how: Load) => Answer) => load({ isAwaited: true })
