import type { Rows } from './persistenceRows'
import { isReferenceRow } from './persistenceRows'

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
  const references: Changes = {}
  const large: [key: string, text: string][] = []
  for (const [key, text] of Object.entries(changes)) {
    // References come last. If the disk took one while the row that it names still had its old content, that would
    // pass for the new content, and the platform would never send the new one.
    const isReference = isReferenceRow(key, rows.get(key))
    const isSmall = text !== null && text.length <= smallRow && !isReference
    if (isSmall) small[key] = text
    // The old text of a row that is written later is deleted first: it may be the last client's.
    else deletions[key] = null
    if (text === null || isSmall) continue
    if (isReference) references[key] = text
    else large.push([key, text])
  }
  large.sort(([, a], [, b]) => a.length - b.length)
  return [deletions, small, ...large.map(([key, text]) => ({ [key]: text })), references]
}
