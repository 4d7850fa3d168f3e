import type { IOResult } from '@/api'
import { session, wait } from '@/services'

/** Milliseconds before each look. A list may know of a change some seconds late. */
const pauses = [0, 1000, 2000, 4000]

/** Finds in a list what an accepted change has made, when its answer doesn't name it. */
export const findMade = async <Entry>(
  load: () => Promise<IOResult<Entry[]>>,
  isMade: (entry: Entry) => boolean,
): Promise<Entry | undefined> => {
  const isSignedOut = session.watch()
  for (const pause of pauses) {
    if (pause > 0) await wait(pause)
    if (isSignedOut()) return undefined
    const { result: entries } = await load()
    const made = entries?.find(isMade)
    if (made || !entries) return made
  }
  return undefined
}
