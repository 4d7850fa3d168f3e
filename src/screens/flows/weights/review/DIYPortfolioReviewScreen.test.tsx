import { act, render, screen } from '@testing-library/react-native'
import type { Breakdown } from '@/api'
import { AnalyticsActions, createStore } from '@/store'
import { aBreakdown, withScreen } from '@/testing'
import { DIYPortfolioReviewScreen } from './DIYPortfolioReviewScreen'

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
