import type { IOResult } from '@/api'
import type { Load } from './useIO'

/**
 * Runs a load without which a press can't go on, and tells of every failure. The shared check keeps silent about some,
 * such as a token that couldn't be renewed: the press would seem to have done nothing.
 */
export const loadForPress = <Result>(load: (how: Load) => Promise<IOResult<Result>>) =>
  load({ isAwaited: true })
