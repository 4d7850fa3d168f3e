/*
 * Runs a real store against a disk in memory and checks what is written and what a restart brings
 * back. A typical test fills the disk through one store, flushes, then starts a second store on
 * the same rows or looks at the rows themselves. The flush has to be awaited first, since a
 * dispatch by itself only starts a timer. Between these steps the disk can be damaged, filled up
 * or made unreadable. Failures are counted in the log, which the tests share and which is
 * therefore emptied before each.
 */
import type { SecurityTotalReturns } from '@/api'
import type { KeyValueStorage } from '@/device'
import { log } from '@/device'
import { StoreService } from '@/services'
import { aClient, aPortfolio, aPortfolioSecurity, aSecurity } from '@/testing'
import { AppActions } from './app/slice'
import { AuthActions } from './auth/slice'
import { ClientActions } from './client/slice'
import { createStore } from './createStore'
import { FeatureActions } from './features/slice'
import { NavigationActions } from './navigation/slice'
import { NetworkActions } from './network/slice'
import { PortfolioActions } from './portfolio/slice'
import { SecurityActions } from './securities/slice'
import type { AppStore, RootState } from './types'

/** A disk that outlives the store. `isFull` makes it refuse; `room` is how many characters it takes. */
const aDisk = (rows: Record<string, string> = {}) => {
  // Read anew at each write, so a test can change the limits while a store is running.
  const settings = { isFull: false, room: Number.POSITIVE_INFINITY }
  const write = jest.fn<Promise<void>, Parameters<KeyValueStorage['write']>>(async (changes, options) => {
    // With clearsFirst the old rows don't count, neither for the result nor for the room it needs.
    // A change to null removes its row.
    const next = Object.entries({ ...(options?.clearsFirst ? {} : rows), ...changes })
    const kept = Object.fromEntries(next.filter(([, text]) => text !== null))
    // Checked before any row is touched, so a refused write leaves the disk as it was. Only the
    // texts count towards the room, not the keys.
    if (settings.isFull || Object.values(kept).join('').length > settings.room)
      throw new Error('The disk is full')
    // Emptied in place: the tests hold this same object as disk.rows.
    for (const key of Object.keys(rows)) delete rows[key]
    Object.assign(rows, kept)
  })
  return { rows, settings, write, readAll: async () => ({ ...rows }) }
}

const getReports = () => log.entries.filter(({ kind, name }) => kind === 'crash' && name === 'exception')

const securities = [aSecurity({ id: 1 }), aSecurity({ id: 2 })]
const portfolios = [aPortfolio({ id: 12, title: 'Savings' })]

const fill = ({ dispatch }: AppStore) => {
  dispatch(ClientActions.setClient({ client: aClient({ email: 'ada@example.com' }) }))
  dispatch(PortfolioActions.setPortfolios({ portfolios }))
  dispatch(
    PortfolioActions.setPortfoliosSecurities([{ portfolioId: 12, securities: [aPortfolioSecurity()] }]),
  )
  dispatch(SecurityActions.setSecurities({ securities }))
  dispatch(FeatureActions.setFeatures({ features: { onfido: true } }))
  // Has to be the very array given to setPortfolios. getRows looks a body up by identity, so an
  // equal copy would be stored a second time.
  dispatch(NetworkActions.setCache({ url: '/portfolios/', cache: { etag: '"1"', data: portfolios } }))
}

/** A disk with the state of a client, as the last run has left it. */
const aFullDisk = async () => {
  const disk = aDisk()
  const { store, flush } = await createStore(disk)
  fill(store)
  await flush()
  // Forgets the write that filled the disk, so that tests count their own writes from zero.
  disk.write.mockClear()
  return disk
}

const restart = async (disk: KeyValueStorage) => (await createStore(disk)).store.getState()

beforeEach(() => {
  log.entries.length = 0
})

test('a restart brings back what was stored', async () => {
  const disk = aDisk()
  const { store, flush } = await createStore(disk)
  fill(store)
  store.dispatch(AppActions.lock())
  await flush()
  // The comparison includes `loaded`, which has no rows: noteLoaded works it out again from which
  // fields differ from their initial values.
  expect(await restart(disk)).toEqual(store.getState())
})

// The values are dropped in different places: the journey with its whole slice, the next three by
// unstoredFields, the identity token in toText, which keeps the document type, and the running
// load only on the way back, in endLoad.
test.each<[string, Parameters<AppStore['dispatch']>[0], (state: RootState) => unknown, unknown]>([
  ['a journey', NavigationActions.setFlow({ flowName: 'client-new' }), (s) => s.navigation.flow.name, ''],
  [
    'the sign that the app is too old',
    AppActions.setAPIVersionDeprecated({ deprecated: true }),
    (s) => s.app.isAPIVersionDeprecated,
    false,
  ],
  ['a forced logout', AuthActions.logout(), (s) => s.auth.isLogout, false],
  [
    'a set-up token',
    AuthActions.set2FASetupToken({ token: 'secret' }),
    (s) => s.auth.setup2FAToken,
    undefined,
  ],
  [
    'the token of an identity check',
    AppActions.setOnFido({ token: 'secret', documentType: 'passport' }),
    (s) => s.app.onFido,
    { documentType: 'passport' },
  ],
  [
    'a running load',
    NetworkActions.setIOBatchStatus({ key: 'dashboard', loading: true }),
    (s) => s.network.IOBatchStatus.dashboard,
    { loading: false, refreshing: false },
  ],
])('%s does not outlive a restart', async (_, action, select, expected) => {
  const disk = aDisk()
  const { store, flush } = await createStore(disk)
  store.dispatch(action)
  await flush()
  expect(select(await restart(disk))).toEqual(expected)
  // Looks at the raw rows too, since a token that is dropped only when restoring would still lie
  // on the disk.
  expect(JSON.stringify(disk.rows)).not.toContain('secret')
})

test('a load that ended before the restart counts as ended, but never as fresh', async () => {
  const disk = aDisk()
  const { store, flush } = await createStore(disk)
  store.dispatch(NetworkActions.setIOBatchStatus({ key: 'dashboard', refreshing: true }))
  store.dispatch(NetworkActions.setIOBatchStatus({ key: 'dashboard' }))
  await flush()
  const { lastFetchedAt } = (await restart(disk)).network.IOBatchStatus.dashboard ?? {}
  expect(lastFetchedAt).toBeTruthy()
  // endLoad turns the time into 1, the first millisecond after the epoch: truthy, so it says
  // "loaded before", yet older than any limit counted back from now.
  expect(lastFetchedAt).toBeLessThan(Date.now() - 900_000)
})

test('a small change writes what has changed and nothing beside it', async () => {
  const disk = await aFullDisk()
  const { store, flush } = await createStore(disk)
  store.dispatch(AppActions.highlight({ highlightId: 'portfolio-12' }))
  store.dispatch(SecurityActions.setSecurityDetails({ detailedSecurity: aSecurity({ id: 2 }) }))
  store.dispatch(NetworkActions.setIOBatchStatus({ key: 'dashboard', loading: true }))
  await flush()
  expect(disk.write).toHaveBeenCalledTimes(1)
  // detailedItems is stored by entry, so only the row of ETF 2 is written, not the whole map.
  // Sorted, because the order of the rows follows the slices.
  expect(Object.keys(disk.write.mock.calls[0]?.[0] ?? {}).sort()).toEqual([
    'app/highlighting',
    'network/IOBatchStatus',
    'securities/detailedItems/2',
  ])
  // Each value is now the same object as at the last write, so getChanges finds nothing and put
  // returns before it reaches the storage.
  await flush()
  expect(disk.write).toHaveBeenCalledTimes(1)
})

test('changes in quick succession are written together, without a call', async () => {
  // Before the store exists, so that its timer is a fake one.
  jest.useFakeTimers()
  const disk = aDisk()
  const { store } = await createStore(disk)
  fill(store)
  // The first dispatch starts the 250 ms and later ones don't extend them: nothing is written at
  // 249, everything at 250.
  await jest.advanceTimersByTimeAsync(249)
  expect(disk.write).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(disk.write).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

// The first two fail in JSON.parse. The other two are valid JSON and are only found by isLike,
// which compares them with the initial array.
test.each([
  ['cut off', '[{"id":1'],
  ['empty', ''],
  ['of another kind', '"text"'],
  ['null', 'null'],
])('a damaged row (%s) costs itself and no other', async (_, text) => {
  const disk = await aFullDisk()
  const whole = await restart(disk)
  disk.rows['securities/items'] = text
  const { store, flush } = await createStore(disk)
  expect(store.getState()).toEqual({
    ...whole,
    securities: { ...whole.securities, items: [] },
    loaded: { ...whole.loaded, 'securities/items': false },
  })
  expect(getReports()).toHaveLength(1)

  // Reported once: the next write mends the disk.
  store.dispatch(AppActions.lock())
  // The damaged field counts as never loaded, so getRows has no row for it and getChanges removes
  // the one on the disk. The restart after that finds nothing to report.
  await flush()
  await restart(disk)
  expect(getReports()).toHaveLength(1)
})

test('a body that lies in a slice too is stored once, and the cache keeps it when the slice moves on', async () => {
  const disk = await aFullDisk()
  const { store, flush } = await createStore(disk)
  const getCached = ({ network }: RootState) => network.cache['/portfolios/']?.data
  // Two parts mean the title occurs once: the row of the cached answer only names portfolio/items.
  expect(JSON.stringify(disk.rows).split('Savings')).toHaveLength(2)
  expect(getCached(store.getState())).toBe(store.getState().portfolio.items)

  // The slice no longer holds the cached body, so the reference has to become a full row.
  // Otherwise the ETag would come back with an empty list.
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [] }))
  await flush()
  expect(getCached(await restart(disk))).toEqual(portfolios)
})

test('a cached answer whose body is damaged goes too, so that the platform sends it anew', async () => {
  const disk = await aFullDisk()
  disk.rows['portfolio/items'] = '[{"id":12'
  // The slice starts with its initial list, which isn't the object read from the disk, so
  // fillReferences drops the answer together with its ETag.
  expect((await restart(disk)).network.cache).toEqual({})
})

describe('what charts are drawn from', () => {
  const history = { id: 1 } as SecurityTotalReturns
  const [returns, prices] = ['/securities/1/total-returns/', '/securities/1/history/']

  test('is not stored, and neither is an ETag for it', async () => {
    const disk = await aFullDisk()
    const rows = { ...disk.rows }
    const { store, flush } = await createStore(disk)
    store.dispatch(SecurityActions.setSecurityTotalReturn({ securityId: 1, totalReturn: history }))
    // The first body also lies in a slice, the second only in the cache by its URL; getRows leaves
    // out both, because isSeries goes by the URL.
    for (const url of [returns, prices])
      store.dispatch(NetworkActions.setCache({ url, cache: { etag: '"1"', data: history } }))
    await flush()
    expect(disk.rows).toEqual(rows)
  })

  test('goes from the disk where an older version has left it', async () => {
    const disk = await aFullDisk()
    const rows = { ...disk.rows }
    // Three kinds of leftovers: a field that is no longer stored, a reference to it, and an answer
    // with its body inside.
    disk.rows['securities/securityTotalReturns/1'] = JSON.stringify(history)
    disk.rows[`network/cache/${returns}`] = '{"etag":"1","bodyIn":"securities/securityTotalReturns/1"}'
    disk.rows[`network/cache/${prices}`] = JSON.stringify({ etag: '"1"', data: history })
    const { store, flush } = await createStore(disk)
    expect(store.getState().network.cache[returns]).toBeUndefined()
    // Nothing was dispatched. The rows go because restore lists them as being on the disk while
    // getRows doesn't name them.
    await flush()
    expect(disk.rows).toEqual(rows)
    expect(getReports()).toEqual([])
  })
})

test('a full disk is reported once, and the first write that fits repeats what was refused', async () => {
  const disk = await aFullDisk()
  const { store, flush } = await createStore(disk)
  disk.settings.isFull = true
  store.dispatch(AppActions.setSkippedAppVersion({ version: '2.0.0' }))
  await flush()
  store.dispatch(AppActions.lock())
  await flush()
  expect(getReports()).toHaveLength(1)
  expect((await restart(disk)).app.skippedUpdateVersions).toBeUndefined()

  disk.settings.isFull = false
  // No new change is needed: put notes a row as written only after the storage has taken it, so
  // both refused changes still differ from the disk.
  await flush()
  expect((await restart(disk)).app).toMatchObject({ skippedUpdateVersions: ['2.0.0'], isLocked: true })
})

describe('a nearly full disk', () => {
  const range = Array.from({ length: 400 }, (_, id) => aSecurity({ id }))
  const manyPortfolios = Array.from({ length: 20 }, (_, id) => aPortfolio({ id, title: 'Savings' }))

  /** The range of ETFs has grown, and no longer fits. */
  const overfill = async () => {
    const disk = await aFullDisk()
    // Exactly the length of the range alone, so it can't fit beside even one other row, such as
    // the version.
    disk.settings.room = JSON.stringify(range).length
    const { store, flush } = await createStore(disk)
    store.dispatch(SecurityActions.setSecurities({ securities: range }))
    // The same array as in the slice, so this row is a short reference that would fit although its
    // body doesn't.
    store.dispatch(NetworkActions.setCache({ url: '/securities/', cache: { etag: '"2"', data: range } }))
    await flush()
    return { disk, store, flush }
  }

  test('takes the sign-out', async () => {
    const { disk, store, flush } = await overfill()
    StoreService.setStore(store)
    StoreService.reset()
    await flush()
    expect(JSON.stringify(disk.rows)).not.toMatch(/Savings|ada@example.com/)
    // The one report is from overfill. isFailing stays set until everything has been written, so
    // later refusals add none.
    expect(getReports()).toHaveLength(1)
  })

  test('takes every row that fits, also a large one', async () => {
    const { disk, store, flush } = await overfill()
    store.dispatch(AppActions.lock())
    store.dispatch(PortfolioActions.setPortfolios({ portfolios: manyPortfolios }))
    await flush()
    expect(await restart(disk)).toMatchObject({
      app: { isLocked: true },
      portfolio: { items: manyPortfolios },
    })
  })

  test('never passes older data off as the answer that did not fit, and takes that once there is room', async () => {
    const { disk, store, flush } = await overfill()
    const { securities, network } = await restart(disk)
    // The two older ETFs must be gone as well: with them still in the row, the new ETag "2" could
    // be paired with an old body.
    expect(securities.items).toEqual([])
    expect(network.cache['/securities/']).toBeUndefined()

    disk.settings.room = Number.POSITIVE_INFINITY
    await flush()
    expect(await restart(disk)).toEqual(store.getState())
  })
})

test('after a start that could not read the disk, the first good write leaves no older row', async () => {
  const disk = await aFullDisk()
  // Only reading is broken: the copy shares rows and write with `disk`, so the restart at the end
  // sees what this store has written.
  const { store, flush } = await createStore({ ...disk, readAll: () => Promise.reject(new Error('broken')) })
  disk.settings.isFull = true
  // A refused write must not use up the clearing. hasUnknownRows stays true until a write
  // succeeds, and getChanges can't remove the old rows, as it doesn't know their keys.
  await flush()
  disk.settings.isFull = false
  await flush()
  store.dispatch(AppActions.lock())
  await flush()
  expect(await restart(disk)).toEqual(store.getState())
})

test('a disk that can not be read is asked twice, then the app starts with initial values', async () => {
  const disk = await aFullDisk()
  // Only the first call fails; the second reaches the real readAll.
  const readAll = jest.spyOn(disk, 'readAll').mockRejectedValueOnce(new Error('locked'))
  expect((await restart(disk)).client.content.email).toBe('ada@example.com')
  readAll.mockRejectedValue(new Error('broken'))
  expect((await restart(disk)).client.content.state).toBe('NEW')
  expect(getReports()).toHaveLength(1)
})

test('a state of the first schema version is taken over', async () => {
  const disk = await aFullDisk()
  const whole = await restart(disk)
  // Only the version is set back. The other rows keep their present shape, which the migration
  // from 1 has to leave alone.
  disk.rows.version = '1'
  expect(await restart(disk)).toEqual(whole)
})

/** Rows for every field of every slice, all of them the first client's. */
const fillWithTraces = (state: RootState) => {
  const traces: Record<string, string> = {}
  for (const [slice, fields] of Object.entries(state))
    for (const [field, value] of Object.entries(fields)) {
      // Asked first, since typeof calls an array an object too. The same goes for null, so fields
      // that start as null get object rows below.
      if (Array.isArray(value)) traces[`${slice}/${field}`] = '["Ada"]'
      else if (typeof value === 'string') traces[`${slice}/${field}`] = '"Ada"'
      else if (typeof value === 'object') {
        // Written both whole and by entry, so that one of the two reaches the state whichever way
        // the field is stored.
        traces[`${slice}/${field}`] = '{"Ada":"Ada"}'
        traces[`${slice}/${field}/Ada`] = '{"Ada":"Ada"}'
      }
    }
  return traces
}

test('a sign-out leaves nothing of the client in memory or on the disk', async () => {
  const initial = (await createStore(aDisk())).store.getState()
  const disk = aDisk(fillWithTraces(initial))
  const { store, flush } = await createStore(disk)
  store.dispatch(AppActions.setBaseURL('http://localhost:4010'))
  // Proves that the traces got into the state; without it, the checks after the sign-out could
  // pass on a store that never held any.
  expect(JSON.stringify(store.getState().bankAccount)).toContain('Ada')

  StoreService.setStore(store)
  StoreService.reset()
  await flush()
  const { dictionary, features, securities: range, app, ...others } = store.getState()
  // The range of ETFs may outlive the client, as may the dictionary and the features. What is left
  // in `viewed` may not.
  const { items, providers, collections, ...viewed } = range
  expect(JSON.stringify([others, app, viewed])).not.toContain('Ada')
  expect(app.baseURL).toBe('http://localhost:4010')
  // The key is searched as well, since a row stored by entry carries the entry's name there, as in
  // securities/detailedItems/Ada.
  const kept = Object.keys(disk.rows).filter((key) => (key + disk.rows[key]).includes('Ada'))
  expect(kept.filter((key) => !/^(dictionary|features)\//.test(key)).sort()).toEqual([
    'securities/collections',
    'securities/items',
    'securities/providers',
  ])
})
