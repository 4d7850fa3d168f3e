import type { KeyValueStorage } from '@/device'
import { crash } from '@/device'
import { schemaVersion } from './migrations'
import type { Rows } from './persistenceRows'
import { getRows, toText } from './persistenceRows'
import type { AppStore } from './types'

const throttle = 250

/** What must change on the disk. Only what isn't there by reference is written out as text. */
const getChanges = (disk: Rows, rows: Rows) => {
  const changes: Record<string, string | null> = {}
  for (const [key, value] of rows) if (disk.get(key) !== value) changes[key] = toText(key, value)
  for (const key of disk.keys()) if (!rows.has(key)) changes[key] = null
  return changes
}

/** Keeps the disk in step with the store: bursts of changes are written together, and one write at a time. */
export const persist = (store: AppStore, storage: KeyValueStorage, stored: Rows) => {
  let disk = stored
  let isFailing = false
  let lastWrite = Promise.resolve()
  let timer: ReturnType<typeof setTimeout> | undefined

  const write = async () => {
    try {
      const rows = getRows(store.getState(), schemaVersion)
      const changes = getChanges(disk, rows)
      if (Object.keys(changes).length > 0) await storage.write(changes)
      disk = rows
      isFailing = false
    } catch (error) {
      // The disk holds what it held, so the next write repeats this one. A full disk is reported once.
      if (!isFailing) crash.captureException(error)
      isFailing = true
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
