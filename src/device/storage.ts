import type { SQLiteDatabase } from 'expo-sqlite'
import { openDatabaseAsync } from 'expo-sqlite'

export type KeyValueStorage = {
  readAll: () => Promise<Record<string, string>>
  /** Saves all changes or none; null deletes a row, `clearsFirst` all older ones. Await each write before the next. */
  write: (changes: Record<string, string | null>, options?: { clearsFirst?: boolean }) => Promise<void>
}

const open = async () => {
  const database = await openDatabaseAsync('state.db')
  // What a client deletes is overwritten too, not only marked as free.
  await database.execAsync(`
    PRAGMA journal_mode = WAL;
    PRAGMA secure_delete = ON;
    CREATE TABLE IF NOT EXISTS records (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL);
  `)
  return database
}

let opened: Promise<SQLiteDatabase> | undefined

const getDatabase = () => {
  opened ??= open().catch((error) => {
    // The next call tries again.
    opened = undefined
    throw error
  })
  return opened
}

/** Texts of any size that outlive the app, such as the stored state. Not for secrets. */
export const storage: KeyValueStorage = {
  readAll: async () => {
    const database = await getDatabase()
    const records = await database.getAllAsync<{ key: string; value: string }>(
      'SELECT key, value FROM records',
    )
    return Object.fromEntries(records.map(({ key, value }) => [key, value]))
  },
  write: async (changes, { clearsFirst } = {}) => {
    const database = await getDatabase()
    await database.withTransactionAsync(async () => {
      if (clearsFirst) await database.runAsync('DELETE FROM records')
      for (const [key, value] of Object.entries(changes))
        if (value === null) await database.runAsync('DELETE FROM records WHERE key = ?', key)
        else await database.runAsync('INSERT OR REPLACE INTO records (key, value) VALUES (?, ?)', key, value)
    })
    // The journal would keep older copies of what has been deleted.
    if (clearsFirst || Object.values(changes).includes(null))
      await database.execAsync('PRAGMA wal_checkpoint(TRUNCATE)')
  },
}
