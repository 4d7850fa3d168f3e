import type { IOResult } from '@/api'
import { Auth2FAApi, defaultErrorMessage, raiseScope } from '@/api'
import { NotificationService, session } from '@/services'
import { createLoader } from '../loader'
import type { AppDispatch, RootState } from '../types'
import { is2FASetupNeeded } from './selectors'
import { AuthActions } from './slice'

export const fetch2FADetailsIO = () =>
  createLoader({ call: Auth2FAApi.getDetails, store: AuthActions.set2FADetails })

export const fetchAuthFactorsIO = () =>
  createLoader({
    call: Auth2FAApi.getAuthFactors,
    pick: (body) => body.second_auth_factors,
    store: (authFactors) => AuthActions.setAuthFactors({ authFactors }),
  })

/** The login elsewhere that waits for this client's word. */
export const fetch2FARequestsIO = () => (dispatch: AppDispatch) => {
  dispatch(AuthActions.expire2FATokens())
  const load = createLoader({
    call: Auth2FAApi.getRequests,
    store: (data) => AuthActions.set2FAConfirmationData({ data }),
  })
  return load(dispatch)
}

/** Switches two-factor authentication on with the token of a set-up link. */
export const setup2FAIO =
  (token: string) =>
  async (_dispatch: AppDispatch, getState: () => RootState): Promise<IOResult<unknown>> => {
    const isSignedOut = session.watch()
    const send = () => Auth2FAApi.setup({ factor: 'PUSH', token, action: 'enable' })
    const response = await (is2FASetupNeeded(getState()) ? raiseScope(send) : send())
    if (response.ok) return { result: response.data }
    const { error } = (response.data ?? {}) as { error?: string }
    const message = error || defaultErrorMessage
    if (!isSignedOut()) NotificationService.showError(message)
    return { error: { code: message, meta: { handled: true } } }
  }
