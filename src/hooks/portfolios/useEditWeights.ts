import { watchShownScreen } from '@/services'
import { NavigationActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { useEditRestriction } from '../pendingOrders/useEditRestriction'
import { useBeginEditing } from './useBeginEditing'

const flowName = 'portfolio-edit-diy-weights'

/**
 * Starts editing the target weights, unless an order of the whole portfolio still goes by the old ones. `onReady` runs
 * once it is clear where the press leads, and calls it off by answering false.
 */
export const useEditWeights = ({ portfolioId }: { portfolioId: number }) => {
  const dispatch = useAppDispatch()
  const beginEditing = useBeginEditing(portfolioId)
  const checkRestriction = useEditRestriction()

  return async (onReady?: () => boolean) => {
    const hasMovedOn = watchShownScreen()
    const { result: isRestricted, error } = await checkRestriction(portfolioId)
    if (error || hasMovedOn()) return
    if (!isRestricted) return beginEditing(flowName, { onReady })
    if (onReady?.() !== false)
      dispatch(NavigationActions.setFlow({ flowName, event: 'FAILED', parameters: { portfolioId } }))
  }
}
