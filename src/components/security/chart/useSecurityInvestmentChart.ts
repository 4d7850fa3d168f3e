/*
 * Gathers from the store what the charts of an ETF need and turns it into plain points of date and
 * number. Prices arrive as one daily series that is cut to the period here, whereas total returns
 * arrive already split by period. Trades and their visibility belong to a pair of portfolio and
 * ETF, so without a portfolio there are none to show or switch.
 */
import { useAppDispatch, useAppSelector } from '@/hooks'
import { formatText, isZero, toNumber } from '@/services'
import type { PeriodType } from '@/store'
import {
  filterDataByPeriod,
  getPortfolioSecurity,
  getPortfolioSecurityEvents,
  getSecurity,
  getSecurityHistory,
  getSecurityTotalReturn,
  getStatisticKey,
  PortfolioActions,
} from '@/store'
import { toChartEvents } from '../../../charts/line/series'
import type { SeriesPoint } from '../../../charts/line/types'
import { useTabs } from '../../tabs/useTabs'

interface ChartOfSecurity {
  securityId: number
  period: PeriodType
  /** Whose trades of the ETF are marked. */
  portfolioId?: number
}

/**
 * The numbers double as tab indexes, so their order must match the labels of the segmented
 * control: 0 is the total return, 1 the price return.
 */
export enum ReturnChartType {
  TotalReturn,
  PriceReturn,
}

const getHelp = (income: 'will' | 'will not') =>
  formatText(
    `Change in share price over time in pounds (£) as well as percentage terms.

    Note this ${income} include any dividend income paid out from this security over the period`,
  )

const helpTotalReturnContent = getHelp('will')
const helpHistoryContent = getHelp('will not')

/**
 * One shared object, since a new one on each run would make the selector's result look changed
 * every time.
 */
const noEvents: ReturnType<typeof getPortfolioSecurityEvents> = {}

export const useSecurityInvestmentChart = ({ securityId, period, portfolioId }: ChartOfSecurity) => {
  const dispatch = useAppDispatch()
  // The total return is open at first. An ETF that isn't distributing has no tabs, and then the
  // index goes unused.
  const tabs = useTabs(ReturnChartType.TotalReturn)
  const security = useAppSelector((state) => getSecurity(state, securityId))
  const securityHistory = useAppSelector((state) => getSecurityHistory(state, securityId))
  const securityTotalReturn = useAppSelector((state) => getSecurityTotalReturn(state, securityId))
  const { events, visible: isEventsVisible = false } = useAppSelector((state) =>
    portfolioId === undefined ? noEvents : getPortfolioSecurityEvents(state, portfolioId, securityId),
  )
  const isHeld = useAppSelector(
    (state) =>
      portfolioId !== undefined && !isZero(getPortfolioSecurity(state, portfolioId, securityId)?.quantity),
  )

  const prices = filterDataByPeriod(period, securityHistory?.history?.daily ?? [])
  // Empty while nothing has loaded or the period has no entry, so the chart gets an empty series
  // rather than undefined.
  const totalReturns = securityTotalReturn?.history?.[getStatisticKey(period)] ?? []

  // Takes no argument: it flips the visibility held in the store, which counts as hidden until it
  // has been set.
  const setEventsVisible = () => {
    if (portfolioId === undefined) return
    const visible = !isEventsVisible
    dispatch(PortfolioActions.setPortfolioSecurityEventsVisibility({ portfolioId, securityId, visible }))
  }

  return {
    ...tabs,
    isDistributing: security?.properties?.dividends_type === 'DISTRIBUTING',
    securityHistory,
    securityTotalReturn,
    priceReturnValues: prices.map(
      ({ date, share_price }): SeriesPoint => ({ date, value: toNumber(share_price) }),
    ),
    totalReturnValues: totalReturns.map(
      ({ date, total_returns }): SeriesPoint => ({ date, value: toNumber(total_returns) }),
    ),
    helpHistoryContent,
    helpTotalReturnContent,
    events: toChartEvents(events),
    // Who holds the ETF has bought it: what stands below the switch mustn't move once the trades have loaded.
    hasEventSwitch: isHeld || Boolean(events?.length),
    isEventsVisible,
    setEventsVisible,
  }
}
