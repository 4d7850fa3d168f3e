/*
 * Records the press before starting the order, so it is counted even if the holdings check
 * refuses.
 */
import type { Portfolio } from '@/api'
import { trackPageClick } from '@/services'
import { useStartOrder } from './useStartOrder'

/** What "Invest" does. */
export const useInvest = (portfolio: Portfolio) => {
  const startOrder = useStartOrder(portfolio)
  return () => {
    trackPageClick(portfolio, 'Invest')
    return startOrder()
  }
}
