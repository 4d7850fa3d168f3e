import { getClient, isClientApproved, NavigationActions } from '@/store'
import { useAppStore } from '../io/useAppStore'

/** Comes first in whatever moves money: true when it may go on. Any other client is sent to finish registering. */
export const useApprovalCheck = () => {
  const { dispatch, getState } = useAppStore()
  return (portfolioId: number) => {
    if (isClientApproved(getClient(getState()))) return true
    dispatch(NavigationActions.setFlow({ flowName: 'client-registration', parameters: { portfolioId } }))
    return false
  }
}
