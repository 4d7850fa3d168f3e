/*
 * Checks where, when and in what order the sheets for a newer version open. The hook runs against
 * a real store, while fake handles in its two refs note which sheet it asked for. A test
 * dispatches what the store should know, then goes from screen to screen with `stay`, which lets
 * fake time pass and hands back what has opened.
 */
import { act, renderHook } from '@testing-library/react-native'
import { TourService } from '@/services'
import type { AppStore } from '@/store'
import { AppActions, createStore, FeatureActions, HintActions, PortfolioActions, signOut } from '@/store'
import { aPortfolio, withStore } from '@/testing'
import { useAppUpdate } from './useAppUpdate'

let store: AppStore
beforeEach(async () => {
  store = (await createStore()).store
  store.dispatch(signOut())
  store.dispatch(FeatureActions.setFeatures({ features: {} }))
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const draw = () => {
  const { result } = renderHook(useAppUpdate, { wrapper: withStore(store) })
  const opened: string[] = []
  const { otaUpdateSheetRef, storeUpdateSheetRef } = result.current
  otaUpdateSheetRef.current = { present: () => opened.push('download'), dismiss: () => {} }
  storeUpdateSheetRef.current = { present: () => opened.push('store'), dismiss: () => {} }
  const stay = async (screen: string, milliseconds: number) => {
    act(() => result.current.handleChangeScreen(screen))
    await act(() => jest.advanceTimersByTimeAsync(milliseconds))
    // Emptied in place, so a sheet that opens between two calls turns up in the next answer.
    return opened.splice(0)
  }
  return stay
}

const dispatch = (...actions: Parameters<AppStore['dispatch']>[0][]) =>
  act(() => {
    for (const action of actions) store.dispatch(action)
  })

const newVersion = AppActions.setRecommendedAppVersion({ version: '2.0.0' })

test('a newer version is offered after four seconds on a quiet screen', async () => {
  const stay = draw()
  dispatch(newVersion)
  expect(await stay('ReportsScreen', 3999)).toEqual([])
  expect(await stay('ReviewOrderScreen', 4000)).toEqual([])
  expect(await stay('ReportsScreen', 4000)).toEqual(['store'])
  // The offer made on ReportsScreen still stands, so nothing changes and no sheet opens again. It
  // takes a screen like ReviewOrderScreen to withdraw it first.
  expect(await stay('MoreScreen', 4000)).toEqual([])
  expect(await stay('ReviewOrderScreen', 4000)).toEqual([])
  expect(await stay('MoreScreen', 4000)).toEqual(['store'])
})

test('one that turns up while the client is about to order waits', async () => {
  const stay = draw()
  await stay('PortfolioScreen', 4000)
  await stay('BuySellScreen', 1000)
  dispatch(newVersion)
  // The same name doesn't restart the timer: it fires 3000 ms into this stay and withdraws the
  // offer that PortfolioScreen had brought.
  expect(await stay('BuySellScreen', 4000)).toEqual([])
  expect(await stay('PortfolioScreen', 4000)).toEqual(['store'])
})

test('the tour of the dashboard goes first', async () => {
  const stay = draw()
  dispatch(newVersion, FeatureActions.setFeatures({ features: { 'mobile-tooltips': true } }))
  dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ manage_type: 'CASH' })] }))
  dispatch(HintActions.setHints({ hints: { dashboard: false } }))
  expect(await stay('DashboardScreen', 4000)).toEqual([])
  // 100 ms are too short for an offer, but the dashboard then counts as a new screen and its timer
  // starts again.
  await stay('PortfolioScreen', 100)
  const endTour = TourService.begin()
  dispatch(HintActions.setHints({ hints: { dashboard: true } }))
  expect(await stay('DashboardScreen', 4000)).toEqual([])
  endTour()
  await stay('PortfolioScreen', 100)
  expect(await stay('DashboardScreen', 4000)).toEqual(['store'])
})

test('nobody waits for a tour that has nothing to point at', async () => {
  const stay = draw()
  dispatch(newVersion, FeatureActions.setFeatures({ features: { 'mobile-tooltips': true } }))
  dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio()] }))
  dispatch(HintActions.setHints({ hints: { dashboard: false } }))
  // Flag and hint are as in the test above, so it is the missing tour that lets the sheet through.
  expect(await stay('DashboardScreen', 4000)).toEqual(['store'])
})

test('a downloaded update goes before one from the store, which follows when it is put off', async () => {
  const stay = draw()
  dispatch(
    newVersion,
    AppActions.setUpdateTime({ time: '2026-01-05T10:00:00Z' }),
    AppActions.setIsManualUpdatingEnabled(true),
  )
  expect(await stay('MoreScreen', 4000)).toEqual(['download'])
  dispatch(AppActions.setIsManualUpdatingEnabled(false))
  // No time need pass: the offer still stands, and the effect runs again once the download is
  // gone.
  expect(await stay('MoreScreen', 0)).toEqual(['store'])
})
