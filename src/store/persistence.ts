import type { KeyValueStorage } from '@/device'
import { crash } from '@/device'
import { schemaVersion } from './migrations'
import type { Rows } from './persistenceRows'
import { getRows, toText } from './persistenceRows'
import type { Changes } from './persistenceSteps'
import { toSteps } from './persistenceSteps'
import type { AppStore } from './types'

const throttle = 250

/**
 * What has to change on the disk. A value that is the same object as at the last write isn't turned into text again.
 */
const getChanges = (disk: Rows, rows: Rows) => {
  const changes: Changes = {}
  for (const [key, value] of rows) if (disk.get(key) !== value) changes[key] = toText(key, value)
  for (const key of disk.keys()) if (!rows.has(key)) changes[key] = null
  return changes
}

/**
 * Keeps the disk in step with the store: bursts of changes are written together, and one write at a time.
 * `stored` is what the disk holds, if it could be read.
 */
export const persist = (store: AppStore, storage: KeyValueStorage, stored?: Rows) => {
  const disk: Rows = new Map(stored)
  // Whether the disk holds rows that couldn't be read. The first write clears it, since they would otherwise stay
  // even after their client has signed out.
  let hasUnknownRows = !stored
  let isFailing = false
  let lastWrite = Promise.resolve()
  let timer: ReturnType<typeof setTimeout> | undefined

  const put = async (changes: Changes, rows: Rows) => {
    if (Object.keys(changes).length === 0 && !hasUnknownRows) return
    await storage.write(changes, { clearsFirst: hasUnknownRows })
    hasUnknownRows = false
    for (const [key, text] of Object.entries(changes))
      if (text === null) disk.delete(key)
      else disk.set(key, rows.get(key))
  }

  /** What was refused still differs from the disk, so the next write repeats it. A full disk is reported once. */
  const noteFailure = (error: unknown) => {
    if (!isFailing) crash.captureException(error)
    isFailing = true
  }

  const write = async () => {
    try {
      const rows = getRows(store.getState(), schemaVersion)
      const changes = getChanges(disk, rows)
      if (!isFailing) await put(changes, rows).catch(noteFailure)
      if (isFailing) for (const step of toSteps(changes, rows)) await put(step, rows)
      isFailing = false
    } catch (error) {
      noteFailure(error)
    }
  }

  /** Writes what is still waiting, such as before the app goes to the background. */
  const flush = () => {
    clearTimeout(timer)
    timer = undefined
    lastWrite = lastWrite.then(write)
    return lastWrite
  }

  store.subscribe(() => {
    timer ??= setTimeout(flush, throttle)
  })
  return { flush }
}
