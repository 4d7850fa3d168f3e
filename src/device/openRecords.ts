import { createStore } from 'idb-keyval'
import { isPageOver } from './startAnew'

/**
 * A place in the browser's database whose every read and write ends as soon as it has been asked for. Left to itself,
 * one that the client leaves the page in would stay open: Safari keeps the whole page, and the next one waits for it.
 */
export const openRecords = (database: string, name: string): ReturnType<typeof createStore> => {
  const records = createStore(database, name)
  return async (mode, act) => {
    // Never answered: whoever notes a payment before it leaves must not go on either.
    if (isPageOver()) return new Promise(() => {})
    return records(mode, (store) => {
      const done = act(store)
      store.transaction.commit()
      return done
    })
  }
}
