/*
 * Gathers from the store what the value chart of one portfolio needs and shapes it for drawing.
 * The history becomes two series with a common range, the statistics become the figures of the
 * period, and the events become chart events. Both visibility flags live in the store under the
 * portfolio's id, and the returned setters flip them there.
 */
import type { Portfolio } from '@/api'
import type { SeriesPoint } from '@/charts'
import { getValueRange, toChartEvents } from '@/charts'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { isZero, toNumber } from '@/services'
import type { PeriodType, PortfolioHistory } from '@/store'
import {
  filterDataByPeriod,
  getContribution,
  getPortfolio,
  getPortfolioEvents,
  getPortfolioEventsVisible,
  getPortfolioHistory,
  getStatisticKey,
  PortfolioActions,
} from '@/store'

interface ChartOfPortfolio {
  portfolioId: number
  period: PeriodType
}

/** The figures of one period. */
const getStatistic = (portfolio: Portfolio | null, period: PeriodType) => {
  // The two records name the whole period differently: `stats` has `max` where `contributions` has
  // `total`. For `PeriodType.MAX` the profit thus comes from `stats.max` and the contributions
  // from `contributions.total`; a week uses `week` in both.
  const key = getStatisticKey(period)
  const { return_money, return_percent } = portfolio?.stats?.[key] ?? {}
  const contributions = portfolio?.contributions?.[key === 'max' ? 'total' : key]
  // Amounts stay text, and '0' stands in while the portfolio or the period's entry is absent.
  return { profit: return_money ?? '0', twr: return_percent ?? '0', contributions: contributions ?? '0' }
}

const getSeries = (history: PortfolioHistory | null, period: PeriodType) => {
  // Without a history both lists are empty, and the chart falls back to its empty content.
  const { performance = [], contributions = [] } = history ?? {}
  const investmentReturnValues = filterDataByPeriod(period, performance).map(
    ({ date, balance }): SeriesPoint => ({ date, value: toNumber(balance) }),
  )
  const contributionsValues = filterDataByPeriod(period, contributions).map(
    (point): SeriesPoint => ({ date: point.date, value: toNumber(point.contributions) }),
  )
  // The range of both lines, so that hiding one doesn't move the other.
  const { min, max } = getValueRange([...investmentReturnValues, ...contributionsValues])
  // For a week with values 1450 and 1500 and contributions of 1400, the range is 1400 to 1500 even
  // while the contributions are hidden.
  return { investmentReturnValues, contributionsValues, min, max }
}

export const usePortfolioValueChart = ({ portfolioId, period }: ChartOfPortfolio) => {
  const dispatch = useAppDispatch()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const history = useAppSelector((state) => getPortfolioHistory(state, portfolioId))
  const events = useAppSelector((state) => getPortfolioEvents(state, portfolioId))
  const isContributionsVisible = useAppSelector((state) => getContribution(state, portfolioId))
  const isEventsVisible = useAppSelector((state) => getPortfolioEventsVisible(state, portfolioId))

  // Flips the flag seen by this render and takes no argument, so whatever the switch passes is
  // ignored.
  const setContributionsVisible = () => {
    const visible = !isContributionsVisible
    dispatch(PortfolioActions.setPortfolioContributionsVisibility({ portfolioId, visible }))
  }

  const setEventsVisible = () =>
    dispatch(PortfolioActions.changePortfolioEventsVisible({ portfolioId, visible: !isEventsVisible }))

  // The events are returned even while hidden. The chart leaves them out itself, and the switch
  // needs their number to know whether it is disabled.
  return {
    ...getSeries(history, period),
    // A portfolio that is worth nothing may well have nothing to show.
    isMissing: !history && !isZero(portfolio?.current_balance),
    statistic: getStatistic(portfolio, period),
    events: toChartEvents(events),
    // As on an ETF's page: what stands below the switch mustn't move once the trades have loaded.
    hasEventSwitch: events.length > 0 || !isZero(portfolio?.available_securities_value),
    isContributionsVisible,
    isEventsVisible,
    setContributionsVisible,
    setEventsVisible,
  }
}
