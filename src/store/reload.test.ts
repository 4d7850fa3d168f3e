/*
 * Loads data again over what is already stored, in a restarted store or in a running one, to check
 * what a repeated load does to the state. An answer that brings nothing new has to leave things as
 * they are, while damaged or changed data has to be replaced.
 */
import { storage } from '@/device'
import { StoreService } from '@/services'
import type { StartedApp } from '@/testing'
import { setUpApp } from '@/testing'
import { createStore } from './createStore'
import { fetchOptionsIO } from './dictionary/loaders'
import { fetchFeaturesIO } from './features/loaders'
import { dashboardKey } from './network/keys'
import { isBatchOutdated } from './network/selectors'
import { NetworkActions } from './network/slice'
import { fetchPortfolioIO, loadPortfolios } from './portfolio/loaders'
import { getPortfolio } from './portfolio/selectors'
import { fetchSecuritiesIO } from './securities/loaders'
import type { RootState } from './types'

const app = setUpApp()

/** A start of the app with what the last run has stored. */
const restart = async () => {
  const started = await createStore()
  StoreService.setStore(started.store)
  return started
}

beforeAll(() => app.logIn())

// Each row gives the storage key, the load that fills it and the part of the state to compare.
test.each<[string, () => Parameters<StartedApp['store']['dispatch']>[0], (state: RootState) => unknown]>([
  ['securities/items', fetchSecuritiesIO, (state) => state.securities.items],
  ['dictionary/options', fetchOptionsIO, (state) => state.dictionary.options],
  ['features/items', fetchFeaturesIO, (state) => state.features.items],
])(
  '%s: unchanged, it is kept as it is; damaged, it is back after the next load',
  async (row, load, select) => {
    const first = await restart()
    await first.store.dispatch(load())
    const loaded = select(first.store.getState())
    // An empty result would prove nothing about what is restored later.
    expect(Object.keys(loaded as object)).not.toHaveLength(0)
    // The next start reads from storage, so the first run's data has to be written by then.
    await first.flush()

    const { store } = await restart()
    const restored = store.getState()
    await store.dispatch(load())
    // Compares by identity: a load that brings the same data may not replace even the root of the
    // state.
    expect(store.getState()).toBe(restored)

    // The text breaks off inside a string, so it can't be parsed as JSON.
    await storage.write({ [row]: '{"damaged' })
    const mended = await restart()
    expect(select(mended.store.getState())).not.toEqual(loaded)
    await mended.store.dispatch(load())
    expect(select(mended.store.getState())).toEqual(loaded)
  },
)

test.each<[string, () => Parameters<StartedApp['store']['dispatch']>[0]]>([
  ['of all portfolios', () => loadPortfolios()],
  ['of one portfolio', () => fetchPortfolioIO({ portfolioId: 12 })],
])('a load %s outdates what is worked out from them only if it brings other figures', async (_, load) => {
  const { dispatch, getState } = app.store
  await dispatch(loadPortfolios())
  // Takes the dashboard's batch through a whole load, so that it counts as up to date before the
  // load under test runs.
  for (const loading of [true, false])
    dispatch(NetworkActions.setIOBatchStatus({ key: dashboardKey, loading }))
  const setBalance = (current_balance: string | number) =>
    app.setClient('anna@example.com', { portfolios: { 12: { current_balance } } })
  const isOutdated = async () => {
    await dispatch(load())
    return isBatchOutdated(getState(), dashboardKey)
  }
  // Read before the change, so that the end of the test can put it back for the next row.
  const { current_balance } = getPortfolio(getState(), 12)!
  expect(await isOutdated()).toBe(false)
  await setBalance('1.00')
  expect(await isOutdated()).toBe(true)
  await setBalance(current_balance)
})
