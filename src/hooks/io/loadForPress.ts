import type { IOResult } from '@/api'
import { defaultErrorMessage } from '@/api'
import { NotificationService, session } from '@/services'
import type { Load } from './useIO'

/**
 * Runs a load without which a press can't go on, and tells of every failure. The shared check keeps silent about some,
 * such as a token that couldn't be renewed: the press would seem to have done nothing.
 */
export const loadForPress = async <Result>(load: (how: Load) => Promise<IOResult<Result>>) => {
  const isSignedOut = session.watch()
  const outcome = await load({ showError: false })
  if (outcome.error && !isSignedOut())
    NotificationService.showError(outcome.error.message ?? defaultErrorMessage)
  return outcome
}
