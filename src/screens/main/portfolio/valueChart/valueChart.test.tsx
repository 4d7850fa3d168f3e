/*
 * Tests the hook against a real store and the event card by the texts it renders. The first table
 * checks that each period picks its own figures, points and range; the second checks how trades
 * are counted and added up.
 */
import { render, renderHook, screen } from '@testing-library/react-native'
import { createStore, PeriodType, PortfolioActions } from '@/store'
import { aPortfolio, aStats, aTradeEvent, withStore } from '@/testing'
import { PortfolioEventCard } from './PortfolioEventCard'
import { usePortfolioValueChart } from './usePortfolioValueChart'

const portfolioId = 12

// The clock is fixed because the period filter counts back from now: a week before 20 March begins
// on 13 March, so 12 March falls out.
jest.useFakeTimers({ now: new Date('2026-03-20T12:00:00') })

// Each row holds the period, its profit and contributions, the number of points, and the lowest
// and highest value of both lines.
test.each([
  [PeriodType.MAX, ['84.57', '1400.00'], 3, [700, 1500]],
  [PeriodType.WEEK, ['1.50', '25.99'], 2, [1400, 1500]],
])('period %i has its own figures, and room for both lines', async (period, figures, points, range) => {
  const { store } = await createStore()
  const stats = aStats({
    week: { return_money: '1.50', return_percent: '0.1' },
    max: { return_money: '84.57', return_percent: '6.04' },
  })
  const contributions = { ...aPortfolio().contributions, week: '25.99', total: '1400.00' }
  const days = ['2026-03-12', '2026-03-13', '2026-03-20']
  // In the week the values start at 1450, so the expected minimum of 1400 can come only from the
  // contributions.
  const history = {
    performance: days.map((date, at) => ({ date, balance: ['700', '1450', '1500'][at]! })),
    contributions: days.map((date, at) => ({ date, contributions: ['700', '1400', '1400'][at]! })),
  }
  // The fixture's own id has to equal `portfolioId`, as it isn't set here.
  store.dispatch(PortfolioActions.setPortfolios({ portfolios: [aPortfolio({ stats, contributions })] }))
  store.dispatch(PortfolioActions.setHistoryData({ portfolioId, history }))
  const { result } = renderHook(() => usePortfolioValueChart({ portfolioId, period }), {
    wrapper: withStore(store),
  })
  const { statistic, investmentReturnValues, min, max } = result.current
  expect([statistic.profit, statistic.contributions]).toEqual(figures)
  expect(investmentReturnValues).toHaveLength(points)
  expect([min, max]).toEqual(range)
})

const { data } = aTradeEvent()
const buy = (transactions_quantity: number, total_value: string) =>
  aTradeEvent({ type: 'BUY', data: { ...data, transactions_quantity, total_value } })
const sell = (transactions_quantity: number, total_value: string) =>
  aTradeEvent({ type: 'SELL', data: { ...data, transactions_quantity, total_value } })

// The last row adds quantities 1 and 2 to '3 buys', and several events bring the date along.
test.each([
  [[buy(1, '250')], ['1 buy', '£250']],
  [[sell(3, '100.10')], ['3 sells', '£100.10']],
  [
    [buy(1, '0.10'), buy(2, '0.20'), sell(1, '5')],
    ['22 Jan 2024', '3 buys', '£0.30', '1 sell', '£5'],
  ],
])('the trades of a day are summed up: %#', (events, texts) => {
  render(<PortfolioEventCard events={events} side="left" style={{}} portfolioId={12} />)
  // Matches each text that isn't empty, so an extra or misplaced one fails the test too.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts)
})
