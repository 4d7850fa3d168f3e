import { createStore } from 'idb-keyval'

/**
 * A place in the browser's database whose every read and write ends as soon as it has been asked for. Left to itself,
 * one that the client leaves the page in would stay open: Safari keeps the whole page, and the next one waits for it.
 */
export const openRecords = (database: string, name: string): ReturnType<typeof createStore> => {
  const records = createStore(database, name)
  return (mode, act) =>
    records(mode, (store) => {
      const done = act(store)
      store.transaction.commit()
      return done
    })
}
