import { Auth2FAApi } from '@/api'
import { createLoader } from '../loader'
import type { AppDispatch } from '../types'
import { AuthActions } from './slice'

export const fetch2FADetailsIO = createLoader(() => ({
  call: Auth2FAApi.getDetails,
  store: AuthActions.set2FADetails,
}))

export const fetchAuthFactorsIO = createLoader(() => ({
  call: Auth2FAApi.getAuthFactors,
  pick: (body) => body.second_auth_factors ?? [],
  store: (authFactors) => AuthActions.setAuthFactors({ authFactors }),
}))

const loadRequests = createLoader(() => ({
  call: Auth2FAApi.getRequests,
  store: (data) => AuthActions.set2FAConfirmationData({ data }),
}))

/** The login on another device that this client is asked to allow. */
export const fetch2FARequestsIO = () => (dispatch: AppDispatch) => {
  dispatch(AuthActions.expire2FATokens())
  return dispatch(loadRequests())
}
