import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'

type TestSwitches = import('../src/device/testSwitches').TestSwitches
type PushData = Parameters<TestSwitches['tapPush']>[0]

declare global {
  interface Window {
    __device: TestSwitches
    /** What the app would have told outside services. */
    __log: import('../src/device/log').LogEntry[]
  }
}

/** What reaches the phone from outside the app. */

/** Waits until the app listens: a link sent before would be lost, and prove nothing. */
export const openLink = (app: Page, link: string) =>
  app.waitForFunction((url) => window.__device?.openLink(url), link)

export const receivePush = (app: Page, data: PushData) =>
  app.evaluate((values) => window.__device.receivePush(values), data)

export const tapPush = (app: Page, data: PushData) =>
  app.evaluate((values) => window.__device.tapPush(values), data)

/** The parameters of each event of that name that the app has recorded. */
export const getEvents = (app: Page, event: string) =>
  app.evaluate(
    (wanted) =>
      window.__log
        .filter(({ kind, name }) => kind === 'amplitude' && name === wanted)
        .map(({ data }) => data as Record<string, unknown>),
    event,
  )

/** All that the browser keeps for the app. */
export const readDisk = (app: Page) =>
  app.evaluate(async () => {
    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => {
        request.onsuccess = () => resolve(request.result)
      })
    const rows: unknown[] = []
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await answer(indexedDB.open(name))
      for (const table of database.objectStoreNames) {
        const store = database.transaction(table).objectStore(table)
        const [keys, values] = await Promise.all([answer(store.getAllKeys()), answer(store.getAll())])
        rows.push(...keys.map((key, row) => ({ [String(key)]: values[row] })))
      }
      database.close()
    }
    return JSON.stringify(rows)
  })

/** Waits until the phone has stored these words: an app that is closed before can't know them when it opens again. */
export const untilStored = async (app: Page, ...words: string[]) => {
  const getMissing = async () => {
    const disk = await readDisk(app)
    return words.filter((word) => !disk.includes(word))
  }
  await expect.poll(getMissing).toEqual([])
}
