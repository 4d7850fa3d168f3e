import { defaultErrorMessage, TokenService } from '@/api'
import { NotificationService, session, waitForReload } from '@/services'
import {
  fetch2FADetailsIO,
  fetchAuthFactorsIO,
  fetchFeaturesIO,
  get2FAPhone,
  NavigationActions,
} from '@/store'
import { useAppStore } from '../io/useAppStore'
import { endLastSession } from './endLastSession'
import { logout } from './useAuthIO'

interface Credentials {
  email: string
  password: string
}

export const useLogin = () => {
  const { dispatch, getState } = useAppStore()

  /** Opens the second step of the login, once it is known which second factors the client has. */
  const startChallenge = async () => {
    const isSignedOut = session.watch()
    const [factors] = await Promise.all([
      dispatch(fetchAuthFactorsIO()),
      waitForReload(Promise.all([dispatch(fetchFeaturesIO()), dispatch(fetch2FADetailsIO())])),
    ])
    if (isSignedOut()) return
    if (factors.error) {
      // Without the factors the next screen would deny access to a client whose connection has merely failed.
      NotificationService.showError(defaultErrorMessage)
      logout()
      return
    }
    const phone = get2FAPhone(getState()) || undefined
    dispatch(NavigationActions.setFlow({ flowName: 'auth-2fa-login', parameters: { phone } }))
  }

  const login = async ({ email, password }: Credentials) => {
    dispatch(endLastSession())
    const scope = await TokenService.login(email, password)
    if (scope === '2fa_needed') await startChallenge()
    else if (scope) await waitForReload(dispatch(fetchFeaturesIO()))
  }

  return { login }
}
