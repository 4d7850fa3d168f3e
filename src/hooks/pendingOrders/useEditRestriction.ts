import type { IOResult } from '@/api'
import { getPortfolioPendingOrdersByScope } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePendingOrderIO } from './usePendingOrderIO'

/**
 * Whether an order for the whole portfolio waits: it uses the current weights, so they can't be edited. An error
 * means that nobody can tell yet; a toast has said so.
 */
export const useEditRestriction = () => {
  const { getState } = useAppStore()
  const { settleOrdersIO } = usePendingOrderIO()

  return async (portfolioId: number): Promise<IOResult<boolean>> => {
    // An order whose answer was lost may have been placed.
    const { error } = await settleOrdersIO({ portfolioId })
    if (error) return { error }
    return { result: getPortfolioPendingOrdersByScope(getState(), portfolioId, 'PORTFOLIO').length > 0 }
  }
}
