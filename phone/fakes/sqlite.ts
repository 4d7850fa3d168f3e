import type { Database, SqlValue, Statement } from 'sql.js'
import { outside } from '../harness/outside'
import { fakeExpoModule, later, onProcessEnd } from './native'
import { phone } from './phone'

class NativeStatement {
  statement!: Statement

  runAsync({ database }: NativeDatabase, values: Record<string, SqlValue>, _blobs: object, isList: boolean) {
    return later(() => {
      phone.writes += 1
      this.statement.bind(isList ? Object.values(values) : values)
      const firstRowValues = this.statement.step() ? this.statement.get() : []
      return { firstRowValues, changes: database.getRowsModified(), lastInsertRowId: 0 }
    })
  }
  /** The rows after the first. */
  async getAllAsync() {
    const rows = []
    while (this.statement.step()) rows.push(this.statement.get())
    return rows
  }
  async getColumnNamesAsync() {
    return this.statement.getColumnNames()
  }
  async finalizeAsync() {
    this.statement.free()
  }
}

/**
 * What an open transaction has changed is lost. Its lock stays until the process ends, because no connection is closed
 * before: `removeAllCachedDatabases` of `SQLiteModule.kt` gives a list that it has just emptied.
 */
const endTransaction = (database: Database) => {
  try {
    database.exec('ROLLBACK')
  } catch {
    return
  }
  database.exec('PRAGMA query_only = ON')
}

class NativeDatabase {
  database: Database
  statements: Statement[] = []

  constructor(path: string) {
    const database = phone.databases.get(path) ?? new outside.SQL.Database()
    phone.databases.set(path, database)
    onProcessEnd(() => {
      for (const statement of this.statements) statement.free()
      endTransaction(database)
    })
    // After an update the process is still the same.
    if (!phone.restarts) database.exec('PRAGMA query_only = OFF')
    this.database = database
  }
  async initAsync() {}
  execAsync(source: string) {
    return later(() => void this.database.exec(source))
  }
  async closeAsync() {}
  async prepareAsync(native: NativeStatement, source: string) {
    native.statement = this.database.prepare(source)
    this.statements.push(native.statement)
  }
}

/** The native side of `expo-sqlite`, over a real SQLite. */
export const fakeSQLite = () => {
  fakeExpoModule('ExpoSQLite', {
    defaultDatabaseDirectory: '/data/files/SQLite',
    ensureDatabasePathExistsAsync: async () => {},
    NativeDatabase,
    NativeStatement,
  })
  // This client would look for a development server.
  jest.doMock('../../node_modules/expo-sqlite/build/SQLiteDevToolsClient', () => ({
    registerDatabaseForDevToolsAsync: () => {},
    unregisterDatabaseForDevToolsAsync: () => {},
  }))
}
