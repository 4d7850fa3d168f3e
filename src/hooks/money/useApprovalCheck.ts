import { getClient, isClientApproved, NavigationActions } from '@/store'
import { useAppStore } from '../io/useAppStore'

/**
 * Call it before anything that moves money. True for an approved client; any other client is sent to the
 * registration.
 */
export const useApprovalCheck = () => {
  const { dispatch, getState } = useAppStore()
  return (portfolioId: number) => {
    if (isClientApproved(getClient(getState()))) return true
    dispatch(NavigationActions.setFlow({ flowName: 'client-registration', parameters: { portfolioId } }))
    return false
  }
}
