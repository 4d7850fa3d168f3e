import { loadForNode } from '../loadForNode'
import { heading, kb, ms, print } from '../print'
import type { Figure } from '../runFigures'

/** Time on the logic thread and bytes on the disk, each beside the size of what changed. */
export const store: Figure = async () => {
  const { measureStore } = await loadForNode<typeof import('../measureStore')>(
    'scripts/bench/measureStore.ts',
  )
  const { storedBytes, restoreMilliseconds, smallChange, wholeRefresh } = await measureStore()
  heading(`State store with a full account and 1,000 ETFs (${kb(storedBytes)} stored)`)
  for (const [name, { milliseconds, writtenBytes, changedBytes }] of [
    ['One small change', smallChange],
    ['Whole data refresh, every record new', wholeRefresh],
  ] as const)
    print(name, ms(milliseconds, 1), `${kb(writtenBytes)} written for ${kb(changedBytes)} changed`)
  print('Restored at the start', ms(restoreMilliseconds, 1))
}
