import type { Portfolio } from '@/api'
import { useBeginOrder } from '@/hooks'
import { useHoldingsCheck } from './useHoldingsCheck'

/** Begins an order for the whole portfolio, or tells what must be done first. */
export const useStartOrder = (portfolio: Portfolio) => {
  const beginOrder = useBeginOrder()
  const checkHoldings = useHoldingsCheck(portfolio)

  return async (type?: 'SELL') => {
    if (await checkHoldings()) await beginOrder({ portfolioId: portfolio.id, type })
  }
}
