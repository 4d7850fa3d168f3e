import { TokenService } from '@/api'
import { session } from '@/services'
import { fetch2FADetailsIO, fetchAuthFactorsIO, fetchFeaturesIO, NavigationActions } from '@/store'
import { useAppDispatch } from '../io/useAppDispatch'
import { endLastSession } from './endLastSession'

interface Credentials {
  email: string
  password: string
}

export const useLogin = () => {
  const dispatch = useAppDispatch()

  /** Opens the second step of the login, once it is known what the client has for it. */
  const startChallenge = async () => {
    const isSignedOut = session.watch()
    const [details] = await Promise.all([dispatch(fetch2FADetailsIO()), dispatch(fetchAuthFactorsIO())])
    if (isSignedOut()) return
    const phone = details.result?.phone ?? undefined
    dispatch(NavigationActions.setFlow({ flowName: 'auth-2fa-login', parameters: { phone } }))
  }

  const login = async ({ email, password }: Credentials) => {
    dispatch(endLastSession())
    const scope = await TokenService.login(email, password)
    if (!scope) return
    const isSignedOut = session.watch()
    await dispatch(fetchFeaturesIO())
    if (scope === '2fa_needed' && !isSignedOut()) startChallenge()
  }

  return { login }
}
