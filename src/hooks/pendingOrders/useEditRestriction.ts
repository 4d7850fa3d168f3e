import type { IOResult } from '@/api'
import { getPortfolioPendingOrdersByScope } from '@/store'
import { useAppStore } from '../io/useAppStore'
import { usePendingOrderIO } from './usePendingOrderIO'

/**
 * Whether an order for the whole portfolio waits, which goes by the weights as they are. An error: nobody can tell
 * yet, and a toast has said so.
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
