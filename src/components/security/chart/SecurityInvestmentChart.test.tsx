/*
 * Checks what the two charts of a distributing ETF show when the platform has no figures for it.
 * The answers are fetched into the store first and the component is rendered afterwards, on that
 * same store.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { useSecurityIO } from '@/hooks'
import { PeriodType, SecurityActions } from '@/store'
import { aSecurity, setUpApp, withStore } from '@/testing'
import { SecurityInvestmentChart } from './SecurityInvestmentChart'

const app = setUpApp()

const nothing = 'Nothing to show just yet'

// An ETF without any price yet has no history, in whatever form the platform says so.
test.each([
  [{ status: 500, body: {} }, 0],
  [{ status: 200, body: {} }, 2],
  [{ status: 200, body: { history: null, stats: null } }, 2],
])('after the answer %j, %i charts of an ETF say that there is nothing to show', async (answer, count) => {
  await app.reset()
  await app.logIn()
  // Only a distributing ETF has both charts, which the counts below rely on.
  const security = aSecurity({ id: 1, properties: { dividends_type: 'DISTRIBUTING' } })
  app.store.dispatch(SecurityActions.setSecurities({ securities: [security] }))
  for (const path of ['/securities/1/history/', '/securities/1/total-returns/'])
    await app.addRule({ path, ...answer })
  const wrapper = withStore(app.store)
  const io = renderHook(useSecurityIO, { wrapper }).result.current
  await act(() => io.fetchSecurityHistoryIO({ securityId: 1 }, { showError: false }))
  await act(() => io.fetchSecurityTotalReturnsIO({ securityId: 1 }, { showError: false }))

  render(<SecurityInvestmentChart securityId={1} period={PeriodType.MAX} />, { wrapper })
  // The chart behind the inactive tab has to be counted too, even if it is hidden.
  const find = { includeHiddenElements: true }
  expect(screen.queryAllByText(nothing, find)).toHaveLength(count)
  // Each of the two charts shows one or the other: a count of 0 means two failures, a count of 2
  // means none.
  expect(screen.queryAllByTestId('load-failure', find)).toHaveLength(2 - count)
})
