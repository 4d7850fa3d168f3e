import { act, render, renderHook, screen } from '@testing-library/react-native'
import type { Breakdown } from '@/api'
import { NotificationService, push } from '@/services'
import { AnalyticsActions, createStore, PortfolioActions } from '@/store'
import { aBreakdown, aPortfolio, setUpApp, withScreen } from '@/testing'
import { DIYPortfolioReviewScreen } from './DIYPortfolioReviewScreen'
import { useDIYPortfolioReview } from './useDIYPortfolioReview'

const app = setUpApp()

const empty = 'No equities in your portfolio'

test.each<[string, Partial<Breakdown>, string]>([
  ['names none when it has come without any', aBreakdown({ regions: [] }), empty],
  ['is offered again when it has come without its lists', {}, 'Try again'],
])('the look-through of new weights isn’t called empty before it has come, and %s', async (_, data, text) => {
  const { store } = await createStore()
  const route = { key: '', name: 'DIYPortfolioReviewScreen', params: { portfolioId: 12 } } as const
  render(<DIYPortfolioReviewScreen route={route} />, { wrapper: withScreen(store) })
  expect(screen.queryByText(empty)).toBeNull()
  act(() => void store.dispatch(AnalyticsActions.setDraftSecuritiesData({ data: data as Breakdown })))
  expect(screen.queryAllByText(text).length).toBeGreaterThan(0)
})

test.each([
  ['COMPLETED', [['Target weights updated']]],
  ['NEW', []],
] as const)('who leaves a portfolio that is %s while its weights are saved reads %j', async (state, told) => {
  await app.logIn()
  await app.addRule({ method: 'PUT', path: '/portfolios/12/securities/', status: 200, body: [] })
  app.store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ id: 12, state })] }))
  const { mock } = jest.spyOn(NotificationService, 'showSuccess').mockClear()
  const { result } = renderHook(() => useDIYPortfolioReview(12), { wrapper: withScreen(app.store) })
  await act(async () => push('Entities', 'SettingsScreen'))
  await act(() => result.current.handleSave())
  expect(mock.calls).toEqual(told)
})
