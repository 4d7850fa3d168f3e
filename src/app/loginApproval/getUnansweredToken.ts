import type { RootState } from '@/store'
import { get2FAConfirmationData, isFullyAuthorized } from '@/store'

/** Of the request that waits for this client's word. */
export const getUnansweredToken = (state: RootState) => {
  const { token } = get2FAConfirmationData(state)
  const isAnswered = token !== undefined && token in state.auth.confirmationTokens
  return isFullyAuthorized(state) && !isAnswered ? token : undefined
}
