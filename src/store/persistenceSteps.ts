import type { Rows } from './persistenceRows'
import { parseKey, toText } from './persistenceRows'

/** Row -> its new text; null deletes. */
export type Changes = Record<string, string | null>

/** Characters. */
const smallRow = 4096

/**
 * Splits what a nearly full disk has refused into writes, so that a row that doesn't fit holds up no other:
 * the deletions, the small rows, then each large one, the smallest first. The disk may refuse any of them, and
 * then gets none of the later ones. What it holds by then has gaps, but nothing outdated beside newer rows.
 */
export const toSteps = (changes: Changes, rows: Rows): Changes[] => {
  const deletions: Changes = {}
  const small: Changes = {}
  const large: [key: string, text: string][] = []
  for (const [key, text] of Object.entries(changes)) {
    if (text !== null && text.length <= smallRow) small[key] = text
    // What a large row said before goes too: it may be the last client's.
    else deletions[key] = null
    if (text !== null && text.length > smallRow) large.push([key, text])
  }
  large.sort(([, a], [, b]) => a.length - b.length)

  // A slice says which answers it holds only once all its rows are there.
  const etags: Changes = {}
  for (const key of new Set(large.map(([key]) => `${parseKey(key).slice}/etags`))) {
    if (!rows.has(key)) continue
    delete small[key]
    deletions[key] = null
    etags[key] = toText(key, rows.get(key))
  }
  return [deletions, small, ...large.map(([key, text]) => ({ [key]: text })), etags]
}
