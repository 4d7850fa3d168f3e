import { act, renderHook } from '@testing-library/react-native'
import { TokenService } from '@/api'
import { goBack, push, StoreService } from '@/services'
import type { AppStore } from '@/store'
import {
  AppActions,
  createStore,
  dashboardKey,
  getAnalyticsKey,
  getIOBatchStatus,
  getLastFetchedAt,
  getPortfolioKey,
  getSecurityKey,
  isBatchOutdated,
  NetworkActions,
  PortfolioActions,
} from '@/store'
import { aPortfolio, withScreen } from '@/testing'
import type { Load } from '../io/useIO'
import { useFocusFetch } from './useFocusFetch'
import { useIsDataFetched } from './useIsDataFetched'
import { useRefreshFetch } from './useRefreshFetch'
import { useRequestFetch } from './useRequestFetch'

const key = 'portfolio-12'
const minute = 60_000
const start = new Date('2024-06-03T09:00:00Z').getTime()

let store: AppStore
beforeEach(async () => {
  store = (await createStore()).store
  StoreService.setStore(store)
  StoreService.reset()
  jest.spyOn(TokenService, 'refresh').mockResolvedValue('fully_authorised')
  jest.useFakeTimers({ now: start })
})
afterEach(() => jest.useRealTimers())

const draw = <Result,>(useHook: () => Result) => renderHook(useHook, { wrapper: withScreen(store) })

/** A load that ended then. */
const finishLoad = () => {
  store.dispatch(NetworkActions.setIOBatchStatus({ key, loading: true }))
  store.dispatch(NetworkActions.setIOBatchStatus({ key, loading: false }))
}

test.each([
  ['loads at the first focus', undefined, true],
  ['skips data that are 14 minutes old', 14 * minute, false],
  ['loads data that are 15 minutes old', 15 * minute, true],
])('a screen %s', async (_, age, loads) => {
  if (age !== undefined) finishLoad()
  jest.setSystemTime(start + (age ?? 0))
  const load = jest.fn().mockResolvedValue(undefined)
  draw(() => useFocusFetch(load, key))
  await act(async () => undefined)
  expect(load.mock.calls.length > 0).toBe(loads)
})

/** Covers the screen for so long, or leaves the app. */
const pass = async (time: number, isAway: boolean) => {
  act(() =>
    isAway ? void store.dispatch(AppActions.setBackground(true)) : push('Entities', 'TransactionsScreen'),
  )
  jest.advanceTimersByTime(time)
  act(() => (isAway ? void store.dispatch(AppActions.setBackground(false)) : goBack()))
  await act(async () => undefined)
}

test.each([
  ['another screen', false],
  ['another app', true],
])(
  'a page left open loads again when the client is back from %s after long, and keeps what it shows',
  async (_, isAway) => {
    const load = jest.fn().mockResolvedValue(undefined)
    const page = draw(() => {
      useFocusFetch(load, key)
      return useIsDataFetched(key)
    })
    await act(async () => undefined)
    await pass(14 * minute, isAway)
    expect(load).toHaveBeenCalledTimes(1)
    load.mockReturnValue(new Promise(() => {}))
    await pass(5 * minute, isAway)
    expect([load.mock.calls.length, page.result.current.isDataFetched]).toEqual([2, true])
  },
)

test.each([
  ['succeeds', () => Promise.resolve(undefined)],
  ['breaks', () => Promise.reject(new Error('Broken'))],
])('the end of a pull-to-refresh that %s is noted', async (_, load) => {
  finishLoad()
  const { result } = draw(() => ({ ...useRefreshFetch(load, key), ...useIsDataFetched(key) }))
  expect(result.current).toMatchObject({ isRefreshFetching: false, isDataFetched: true })

  let isDone: Promise<void> | undefined
  act(() => {
    isDone = result.current.handleRefresh()
  })
  // No placeholders over data that are there.
  expect(result.current).toMatchObject({ isRefreshFetching: true, isDataFetched: true })
  jest.setSystemTime(start + minute)
  await act(() => isDone)
  expect(result.current).toMatchObject({ isRefreshFetching: false, isDataFetched: true })
  expect(getLastFetchedAt(store.getState(), key)).toBe(start + minute)
})

describe('a chart that is opened later on a page', () => {
  const settle = () => act(async () => undefined)
  const openPage = async (load: () => Promise<undefined>) => {
    const page = draw(() => {
      useFocusFetch(load, key)
      return { ...useIsDataFetched(key), ...useRefreshFetch(load, key) }
    })
    await settle()
    return page.result
  }

  test.each([
    ['shows data of 14 minutes at once', 14, true, 1],
    ['has data of 16 minutes loaded anew', 16, false, 2],
  ])('%s', async (_, age, isShownAtOnce, loads) => {
    const load = jest.fn().mockResolvedValue(undefined)
    finishLoad()
    jest.advanceTimersByTime(20 * minute)
    const page = await openPage(load)
    jest.advanceTimersByTime(age * minute)
    const chart = draw(() => useIsDataFetched(key)).result
    expect([page.current.isDataFetched, chart.current.isDataFetched]).toEqual([true, isShownAtOnce])
    await settle()
    expect(chart.current.isDataFetched).toBe(true)
    expect(load).toHaveBeenCalledTimes(loads)
  })

  test.each([
    ['stays while other figures load', NetworkActions.setFiguresOutdated({ portfolioIds: [12] }), true],
    ['gives way to placeholders if it is wrong', NetworkActions.setIOBatchOutdated({ key }), false],
  ])('%s', async (_, outdate, isShown) => {
    finishLoad()
    store.dispatch(outdate)
    const load = jest.fn(() => new Promise<undefined>((resolve) => setTimeout(resolve, 100)))
    const page = await openPage(load)
    const chart = draw(() => useIsDataFetched(key)).result
    expect([page.current.isDataFetched, chart.current.isDataFetched]).toEqual([isShown, isShown])
    await act(() => jest.advanceTimersByTimeAsync(minute))
    expect([page.current.isDataFetched, chart.current.isDataFetched]).toEqual([true, true])
    expect(load).toHaveBeenCalledTimes(1)
  })

  test('isn’t left grey after a pull during the first load, which leaves no time', async () => {
    const page = await openPage(() => new Promise((resolve) => setTimeout(resolve, 100)))
    act(() => void page.current.handleRefresh())
    await act(() => jest.advanceTimersByTimeAsync(100))
    const chart = draw(() => useIsDataFetched(key)).result
    await act(() => jest.advanceTimersByTimeAsync(100))
    expect(chart.current.isDataFetched).toBe(true)
  })
})

test('what has failed is never fresh: it is asked for again while the client stays, and when they come back', async () => {
  const failed = { error: { code: 'api_error' } }
  const load = jest.fn().mockResolvedValue({ result: 1 })
  for (const _ of [1, 2, 3]) load.mockResolvedValueOnce([{ result: 1 }, failed])
  draw(() => useFocusFetch(load, key))
  const countAfter = async (time: number) => {
    await act(() => jest.advanceTimersByTimeAsync(time))
    return load.mock.calls.length
  }
  expect([await countAfter(1999), await countAfter(1), await countAfter(3999)]).toEqual([1, 2, 2])
  act(() => push('Entities', 'TransactionsScreen'))
  expect(await countAfter(minute)).toBe(2)
  act(goBack)
  expect([await countAfter(0), await countAfter(8000), await countAfter(14 * minute)]).toEqual([3, 4, 4])
})

test('the loads of a page know which of them the client has pressed for', async () => {
  const asked: Load['isAwaited'][] = []
  const load = async ({ isAwaited }: Load) => {
    asked.push(isAwaited)
    return { error: { code: 'api_error' } }
  }
  const { result } = draw(() => {
    useFocusFetch(load, key)
    return useRefreshFetch(load, key)
  })
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  await pass(2000)
  expect(asked).toEqual([undefined, undefined])
  await act(() => result.current.handleRefresh())
  // "Try again"
  act(() => void store.dispatch(NetworkActions.setIOBatchOutdated({ key, isAwaited: true })))
  await pass(100)
  expect(asked.slice(2)).toEqual([true, true])
  await pass(minute)
  expect(asked.slice(4)).not.toContain(true)
})

test.each([
  ['a portfolio’s page', key, [dashboardKey, getAnalyticsKey(), getAnalyticsKey(12)]],
  ['the dashboard', dashboardKey, [key, getAnalyticsKey(), getAnalyticsKey(12), getPortfolioKey(13)]],
])('a refresh of %s outdates what follows from it; a load by itself doesn’t', async (_, page, others) => {
  const pages = [dashboardKey, key, getAnalyticsKey(), getAnalyticsKey(12), getPortfolioKey(13)]
  const portfolios = [12, 13].map((id) => aPortfolio({ id }))
  store.dispatch(PortfolioActions.setPortfolios({ portfolios }))
  for (const each of pages) store.dispatch(NetworkActions.setIOBatchStatus({ key: each }))
  const getOutdated = () => pages.filter((each) => isBatchOutdated(store.getState(), each))

  const load = jest.fn().mockResolvedValue(undefined)
  const { result } = draw(() => {
    useFocusFetch(load, page)
    return useRefreshFetch(load, page)
  })
  await act(async () => undefined)
  expect([load.mock.calls.length, getOutdated()]).toEqual([1, []])
  await act(() => result.current.handleRefresh())
  expect([load.mock.calls.length, getOutdated()]).toEqual([2, others])
})

test('a load of a client who has signed out ends nothing of the next one', async () => {
  const load = async () => {
    StoreService.reset()
    store.dispatch(NetworkActions.setIOBatchStatus({ key, loading: true }))
    return undefined
  }
  const { result } = draw(() => useRefreshFetch(load, key))
  await act(() => result.current.handleRefresh())
  expect(getIOBatchStatus(store.getState(), key)).toEqual({ loading: true, refreshing: false })
})

test('the data of an ETF’s page say nothing of the same ETF in a portfolio, or of another one', () => {
  store.dispatch(NetworkActions.setIOBatchStatus({ key: getSecurityKey(1), loading: true }))
  store.dispatch(NetworkActions.setIOBatchStatus({ key: getSecurityKey(1) }))
  const keys = [getSecurityKey(1), getSecurityKey(1, 12), getSecurityKey(1, 13), getSecurityKey(2)]
  const { result, rerender } = renderHook(useIsDataFetched, {
    wrapper: withScreen(store),
    initialProps: keys[0]!,
  })
  const answers = keys.map((each) => {
    rerender(each)
    return result.current.isDataFetched
  })
  expect(answers).toEqual([true, false, false, false])
})

test('a button stays busy until the next screen covers it, or until the request fails', () => {
  const { result } = draw(useRequestFetch)
  const report = (status: 'fetch' | 'success' | 'error') => act(() => result.current.setRequestStatus(status))
  const isBusyAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time))
    return result.current.isLoading
  }

  report('fetch')
  report('error')
  expect(isBusyAfter(0)).toBe(false)

  report('fetch')
  report('success')
  expect(isBusyAfter(minute)).toBe(true)
  act(() => push('Entities', 'TransactionsScreen'))
  expect(isBusyAfter(999)).toBe(true)
  expect(isBusyAfter(1)).toBe(false)

  // Two short looks at the next screen, and then the next request.
  act(goBack)
  report('fetch')
  report('success')
  for (const isBusy of [true, false]) {
    act(() => push('Entities', 'TransactionsScreen'))
    act(goBack)
    expect(isBusyAfter(500)).toBe(isBusy)
  }
  report('fetch')
  expect(isBusyAfter(minute)).toBe(true)
})
