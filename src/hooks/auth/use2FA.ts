import type { IOResult } from '@/api'
import { Auth2FAApi, forgotten, getAPIError } from '@/api'
import { crash } from '@/device'
import { session } from '@/services'
import { AuthActions, fetchAuthFactorsIO } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'

interface RecoveryLogin {
  raw: string
  id: number
  scope: string
}

export const use2FA = () => {
  const dispatch = useAppDispatch()

  /** The screen shows the error under its field, so no toast. */
  const authWithRecoveryCode = async (phrase: string): Promise<IOResult<RecoveryLogin>> => {
    const isSignedOut = session.watch()
    const response = await Auth2FAApi.loginWithRecoveryCode(phrase)
    if (isSignedOut()) return { error: forgotten }

    const { status, data } = response
    const { errors } = (data ?? {}) as { errors?: unknown[] }
    if (!response.ok || !data || errors?.length) return { error: getAPIError(response) }

    const { raw, id, scope = 'fully_authorised' } = data
    if (scope !== 'fully_authorised') {
      crash.captureMessage('2FA login with recovery code failed', {
        level: 'error',
        extra: { status, scope },
      })
      return { error: { code: 'scope_error' } }
    }
    await dispatch(fetchAuthFactorsIO())
    if (isSignedOut()) return { error: forgotten }
    dispatch(AuthActions.loginSuccess({ scope }))
    return { result: { raw, id, scope } }
  }

  return { authWithRecoveryCode }
}
