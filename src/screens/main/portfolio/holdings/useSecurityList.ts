/*
 * Prepares what a list of ETFs shows: the cards up to a limit, each with its return for the period
 * and a mark if an order for it is pending. The limit is local state, so it starts again at its
 * first value when the component is mounted anew.
 */
import { useState } from 'react'
import type { Portfolio } from '@/api'
import { useAppSelector, useBeginEditing } from '@/hooks'
import { compare, trackPageClick } from '@/services'
import type { DescribedPortfolioSecurity, PeriodType } from '@/store'
import { getDescribedPortfolioSecurities, getPortfolioPendingOrders, getStatisticKey } from '@/store'

const firstLimit = 20

/** An ETF without a target weight stays in the list until it is sold. */
const isHeld = ({ target_weight, quantity }: DescribedPortfolioSecurity) =>
  target_weight !== null || compare(quantity, 0) > 0

/** The ETFs of the portfolio, the first twenty at first. */
export const useSecurityList = (portfolio: Portfolio, period: PeriodType) => {
  const portfolioId = portfolio.id
  const beginEditing = useBeginEditing(portfolioId)
  const [limit, setLimit] = useState(firstLimit)
  const securities = useAppSelector((state) => getDescribedPortfolioSecurities(state, portfolioId))
  const orders = useAppSelector((state) => getPortfolioPendingOrders(state, portfolioId))
  // Gathers the security ids of all pending orders, so that each card's `processing` is a single
  // lookup. An id that occurs in several orders is kept once.
  const ordered = new Set(orders.flatMap((order) => order.securities.map(({ id }) => id)))
  const count = securities.length

  const handleAddSecurity = () => {
    // The click is recorded before the editing flow takes over.
    trackPageClick(portfolio, 'Add securities')
    return beginEditing('portfolio-edit-diy-universe', { cancelScreen: 'PortfolioScreen' })
  }

  return {
    cards: securities
      .slice(0, limit)
      .filter(isHeld)
      .map((security) => ({
        security,
        returnStatistic: security.stats?.[getStatisticKey(period)],
        processing: ordered.has(security.security_id),
      })),
    count,
    handleAddSecurity,
    hasMore: count > limit,
    // With 35 securities, the first limit of 20 makes `hasMore` true; this sets the limit to 35,
    // and 35 > 35 is false.
    showAll: () => setLimit(count),
  }
}
