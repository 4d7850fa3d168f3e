import type { SQLiteDatabase } from 'expo-sqlite'
import { openDatabaseAsync } from 'expo-sqlite'

export type KeyValueStorage = {
  readAll: () => Promise<Record<string, string>>
  /** Saves all changes or none; null deletes a row, `clearsFirst` all older ones. Await each write before the next. */
  write: (changes: Record<string, string | null>, options?: { clearsFirst?: boolean }) => Promise<void>
}

/**
 * An update can stop the app's code between any two calls, while the process goes on: a transaction made of several
 * would stay open, and keep everything after it from being written. So a write is one statement, whose rows are the
 * changes. One without a value deletes the record of its key, and one without a key all records.
 */
const setUp = `
  PRAGMA journal_mode = WAL;
  -- What a client deletes is overwritten too, not only marked as free.
  PRAGMA secure_delete = ON;
  CREATE TABLE IF NOT EXISTS records (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL);
  CREATE TEMP VIEW IF NOT EXISTS changes AS SELECT key, value FROM records;
  CREATE TEMP TRIGGER IF NOT EXISTS make_change INSTEAD OF INSERT ON changes BEGIN
    DELETE FROM records WHERE NEW.key IS NULL;
    DELETE FROM records WHERE key = NEW.key AND NEW.value IS NULL;
    INSERT INTO records SELECT NEW.key, NEW.value WHERE NEW.value IS NOT NULL
      ON CONFLICT (key) DO UPDATE SET value = excluded.value;
  END;
`

const open = async () => {
  const database = await openDatabaseAsync('state.db')
  try {
    await database.execAsync(setUp)
  } catch (error) {
    // The next try would get the same connection again.
    await database.closeAsync().catch(() => undefined)
    throw error
  }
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
    const rows: (string | null)[][] = Object.entries(changes)
    if (clearsFirst) rows.unshift([null, null])
    if (!rows.length) return
    const places = rows.map(() => '(?, ?)').join()
    await database.runAsync(`INSERT INTO changes VALUES ${places}`, rows.flat())
    // The journal would keep older copies of what has been deleted.
    if (clearsFirst || Object.values(changes).includes(null))
      await database.execAsync('PRAGMA wal_checkpoint(TRUNCATE)')
  },
}
