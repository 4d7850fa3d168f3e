import { entries, promisifyRequest } from 'idb-keyval'
import { openRecords } from './openRecords'
import type { KeyValueStorage } from './storage'

const inRecords = openRecords('brimvale-state', 'records')

export const storage: KeyValueStorage = {
  readAll: async () => Object.fromEntries(await entries<string, string>(inRecords)),
  write: async (changes, { clearsFirst } = {}) => {
    await inRecords('readwrite', (store) => {
      if (clearsFirst) store.clear()
      for (const [key, value] of Object.entries(changes))
        if (value === null) store.delete(key)
        else store.put(value, key)
      return promisifyRequest(store.transaction)
    })
  },
}
