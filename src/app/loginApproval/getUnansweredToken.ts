import type { RootState } from '@/store'
import { get2FAConfirmationData, isFullyAuthorized } from '@/store'

/** The token of the login request that this client has still to answer. */
export const getUnansweredToken = (state: RootState) => {
  const { token } = get2FAConfirmationData(state)
  const isAnswered = token !== undefined && token in state.auth.confirmationTokens
  return isFullyAuthorized(state) && !isAnswered ? token : undefined
}
