import { ClientActions } from '@/store'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'

/** Loads the client's record once a second factor has been accepted. One from before would call it switched off. */
export const useTwoFactorReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchClientIO } = useClientIO()
  return async () => {
    const { error } = await fetchClientIO()
    // The record can be so late that the client has switched it off meanwhile. That left an empty list of factors.
    if (!error && getState().auth.auth_factors?.length !== 0)
      dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
  }
}
