/*
 * Tests what the client is told, and what becomes of the quick start, once a plan is gone. Rules
 * spoil the answers to the request that ends the quick start, while reports and toasts are
 * gathered. The final status is then compared both in the store and on the platform.
 */
import { act, renderHook } from '@testing-library/react-native'
import { PortfolioApi } from '@/api'
import { usePortfolioMoneyIO } from '@/hooks'
import { NotificationService } from '@/services'
import { getPortfolioQuickStart } from '@/store'
import { setUpApp, watchReports, withScreen } from '@/testing'
import { usePlanStopped } from './usePlanStopped'

const app = setUpApp()

const useHooks = () => ({ ...usePortfolioMoneyIO(), ...usePlanStopped('StopRecurringPaymentScreen') })

const stopped = 'Savings Plan stopped'

// One failure is made good by a later try, but nine outlast them all, so the quick start stays
// active and the reminder toast follows the success.
test.each([
  ['fails once', { status: 500, body: {} }, 'FINISHED', [stopped]],
  ['loses its answer', { status: 0, carryOut: true }, 'FINISHED', [stopped]],
  [
    'keeps failing',
    { status: 500, body: {}, times: 9 },
    'ACTIVE',
    [stopped, expect.stringMatching(/reminder/)],
  ],
])('a plan is told as stopped though the end of its quick start %s', async (_, answer, status, toasts) => {
  await app.reset()
  await app.logIn()
  const reports = watchReports(app.store)
  const shown: unknown[] = []
  // Both kinds of toast go into one list, so their order is checked too.
  for (const show of ['showSuccess', 'showError'] as const)
    jest.spyOn(NotificationService, show).mockImplementation((message?: unknown) => void shown.push(message))
  const hooks = renderHook(useHooks, { wrapper: withScreen(app.store) }).result.current
  await act(() => hooks.fetchQuickStartsIO())
  await app.addRule({ method: 'PATCH', path: '/portfolios/12/quick-start/', ...answer })

  await act(() => hooks.finish(12, stopped))
  expect(reports).toEqual(['next'])
  expect(shown).toEqual(toasts)
  expect(getPortfolioQuickStart(app.store.getState(), 12)).toMatchObject({ status })
  // Asks the platform itself, as a lost answer could leave the store behind it.
  expect((await act(() => PortfolioApi.fetchQuickStart(12))).data).toMatchObject({ status })
})

test('a quick start that had failed to load ends with its plan too', async () => {
  await app.reset()
  await app.logIn()
  const hooks = renderHook(useHooks, { wrapper: withScreen(app.store) }).result.current
  // Nothing was fetched before, so finish has to load the quick starts itself; otherwise it would
  // find none active and leave this one running.
  await act(() => hooks.finish(12, stopped))
  expect((await act(() => PortfolioApi.fetchQuickStart(12))).data).toMatchObject({ status: 'FINISHED' })
})
