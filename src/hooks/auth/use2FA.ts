import type { IOResult, RecoveryLogin } from '@/api'
import { Auth2FAApi, forgotten, getAPIError, getResponseError, isVerdict, raiseScope } from '@/api'
import { crash } from '@/device'
import { session, waitForReload } from '@/services'
import { AuthActions, fetchAuthFactorsIO } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

export const use2FA = () => {
  const dispatch = useAppDispatch()

  /** The screen shows the error under its field, so no toast. */
  const authWithRecoveryCode = async (phrase: string): Promise<IOResult<Partial<RecoveryLogin>>> => {
    const isSignedOut = session.watch()
    const response = await raiseScope(() => Auth2FAApi.loginWithRecoveryCode(phrase))
    if (isSignedOut()) return { error: forgotten }

    const { status, data } = response
    // The platform's words about the phrase come with whatever status.
    const { errors } = (data ?? {}) as { errors?: unknown[] }
    if (errors?.length) return { error: getAPIError(response) }

    // Without a clear refusal the phrase may have been right.
    if (!response.ok && !isVerdict(response)) {
      const { code } = getAPIError(response)
      return { error: { code, message: getResponseError(response), meta: { isUnanswered: true } } }
    }

    if (!response.ok || !data) return { error: getAPIError(response) }

    const { scope = 'fully_authorised' } = data
    if (scope !== 'fully_authorised') {
      crash.captureMessage('2FA login with recovery code failed', {
        level: 'error',
        extra: { status, scope },
      })
      return { error: { code: 'scope_error' } }
    }
    await waitForReload(dispatch(fetchAuthFactorsIO()))
    if (isSignedOut()) return { error: forgotten }
    dispatch(AuthActions.loginSuccess({ scope }))
    return { result: { ...data, scope } }
  }

  return { authWithRecoveryCode }
}
