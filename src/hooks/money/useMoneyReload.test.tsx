/*
 * Checks what is loaded again after money has moved, and how failures are told. Requests run
 * against the test app, whose rules make chosen paths fail and whose record shows what was asked
 * for. The last test follows a cancelled order through to the portfolio's panels.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import Toast from 'react-native-toast-message'
import { NotificationService } from '@/services'
import { FeatureActions, getPortfolioPanels } from '@/store'
import { setUpApp, watchRequests, withStore } from '@/testing'
import { useNotificationIO } from '../notifications/useNotificationIO'
import { usePendingOrderIO } from '../pendingOrders/usePendingOrderIO'
import { usePortfolioIO } from '../portfolios/usePortfolioIO'
import { useMoneyReload } from './useMoneyReload'

const app = setUpApp()
const finishRequests = watchRequests()
/**
 * Calls `onShow` at once, as a toast that appears would, without rendering one.
 */
const showToast = jest.spyOn(Toast, 'show').mockImplementation(({ onShow }) => onShow?.({}))
/**
 * Failed loads are tried again before the toast comes, which can outlast the default wait of one
 * second.
 */
const patiently = { timeout: 20_000 }

beforeEach(async () => {
  await app.reset()
  await app.logIn()
})

test('all figures are asked for, and what goes on failing is told once', async () => {
  app.store.dispatch(
    FeatureActions.setFeatures({
      features: { 'portfolio-marketplace': true, 'onboarding-progress-bar': true },
    }),
  )
  const { result } = renderHook(() => ({ ...useMoneyReload(), ...usePortfolioIO() }), {
    wrapper: withStore(app.store),
  })
  // The portfolios must be in the store first, or 3 could not be recognised as cash and skipped.
  await act(() => result.current.fetchPortfoliosIO())
  // Empties the record, so that this first load doesn't count among the requests checked below.
  await app.takeRequests()
  for (const path of ['/portfolios/', '/pending_orders/'])
    await app.addRule({ path, status: 500, body: {}, times: 99 })

  // A cash account, a self-managed and a ready-made portfolio.
  act(() => result.current.reloadAfterMoney(3, 24, 24, 20))
  await waitFor(() => expect(showToast).toHaveBeenCalled(), patiently)
  // Two paths go on failing, yet the client sees one toast.
  expect(showToast).toHaveBeenCalledTimes(1)
  // What has failed is asked for again by itself.
  expect([...new Set((await app.takeRequests()).map(({ path }) => path))].sort()).toEqual([
    '/allowances/',
    '/client/stats/',
    '/notifications/panels/',
    '/pending_orders/',
    '/portfolios/',
    '/portfolios/20/onboarding/',
    '/portfolios/20/securities/',
    '/portfolios/24/onboarding/',
    '/portfolios/24/securities/',
  ])
})

test('a figure that comes at the second try is no news after a success', async () => {
  const path = '/portfolios/'
  await app.addRule({ path, status: 500, body: {} })
  const { result } = renderHook(useMoneyReload, { wrapper: withStore(app.store) })
  const showLoadError = jest.spyOn(NotificationService, 'showLoadError').mockClear()
  // The clock also moves on with real time, so code that waits on timers doesn't hang between the
  // manual steps.
  jest.useFakeTimers({ advanceTimers: true })
  await act(async () => {
    result.current.reloadAfterMoney(24)
    await finishRequests()
    // Jumps past the pause before the second try.
    await jest.advanceTimersByTimeAsync(10_000)
    await finishRequests()
  })
  jest.useRealTimers()
  // The failed request and the one that succeeds.
  expect((await app.takeRequests()).filter((request) => request.path === path)).toHaveLength(2)
  expect(showLoadError).not.toHaveBeenCalled()
})

test('once its orders are cancelled, a portfolio no longer says that one is being carried out', async () => {
  const portfolioId = 14
  const { result } = renderHook(() => ({ ...usePendingOrderIO(), ...useNotificationIO() }), {
    wrapper: withStore(app.store),
  })
  const io = result.current
  const getCodes = () => getPortfolioPanels(app.store.getState(), portfolioId)?.map(({ code }) => code) ?? []
  await act(() => io.fetchPanelsIO())
  // Without this check the last one would also pass if no panels had loaded.
  expect(getCodes()).toContain('orders-14')

  // Waits for the requests that follow the cancellation too, since the panels are renewed by one
  // of them.
  await act(() => io.cancelPendingOrdersIO({ portfolioId, orders: [] }).finally(finishRequests))
  expect(getCodes()).not.toContain('orders-14')
})
