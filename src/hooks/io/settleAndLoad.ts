import type { IOResult } from '@/api'
import { loadForPress } from './loadForPress'
import type { Load } from './useIO'

/**
 * Brings a list up to date, including what was done on other devices, for a press that depends on it. First it finds
 * out how the changes have ended that were left without an answer; the result tells whether one turns out to be made.
 * An error means that nobody can tell yet: a toast has said so, and nothing may be opened or sent.
 */
export const settleAndLoad = async (
  settles: (() => Promise<IOResult<{ isFound?: boolean } | undefined>>)[],
  load: (how: Load) => Promise<IOResult<unknown>>,
): Promise<IOResult<boolean>> => {
  let isMade = false
  let isFound = false
  for (const settle of settles) {
    const { result, error } = await settle()
    if (error) return { error }
    if (result) isMade = true
    if (result?.isFound) isFound = true
  }
  // The look has loaded the list. Loaded once more, it may come from an older copy, and lack what was just found.
  if (isFound) return { result: true }
  const { error } = await loadForPress(load)
  return error ? { error: { ...error, meta: { isUnsettled: true } } } : { result: isMade }
}
