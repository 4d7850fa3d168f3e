import { ClientActions, getAuthFactors } from '@/store'
import { useClientIO } from '../client/useClientIO'
import { useAppStore } from '../io/useAppStore'

/** Loads the client's record once a second factor has been accepted. One from before would call it switched off. */
export const useTwoFactorReload = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchClientIO } = useClientIO()
  return async () => {
    const { error } = await fetchClientIO()
    // The record can be so late that the client has switched it off meanwhile. Then no factors are left.
    if (!error && getAuthFactors(getState()).length > 0)
      dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
  }
}
