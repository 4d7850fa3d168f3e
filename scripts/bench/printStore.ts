/*
 * Runs the store measurement in plain Node and prints its costs as lines of text. The measuring
 * code is bundled and loaded only when `printStore` is called; the import type in its call is
 * erased and loads nothing.
 */
import { loadForNode } from './loadForNode'

/**
 * Thousands, not 1,024s: 1,500 bytes print as `2 kB`.
 */
const kilobytes = (bytes: number) =>
  bytes < 1000 ? `${bytes} bytes` : `${Math.round(bytes / 1000).toLocaleString('en-GB')} kB`

/** Time on the logic thread and bytes on the disk, each beside the size of what changed. */
export const printStore = async () => {
  const { measureStore } = await loadForNode<typeof import('./store')>('scripts/bench/store.ts')
  const { storedBytes, restoreMilliseconds, smallChange, wholeRefresh } = await measureStore()
  console.log(`State store with a full account and 1,000 ETFs (${kilobytes(storedBytes)} stored)`)
  for (const [name, { milliseconds, writtenBytes, changedBytes }] of [
    ['One small change', smallChange],
    ['Whole data refresh, every record new', wholeRefresh],
  ] as const)
    console.log(
      `  ${name}: ${milliseconds.toFixed(1)} ms, ${kilobytes(writtenBytes)} written for ${kilobytes(changedBytes)} changed`,
    )
  console.log(`  Restored at the start in ${restoreMilliseconds.toFixed(1)} ms`)
}

// Measures only when started directly; importing this module prints nothing.
if (require.main === module) printStore()
