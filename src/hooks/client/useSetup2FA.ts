import type { ApiResponse } from '@/api'
import { Auth2FAApi, getAPIError, getErrorMessageByCode, TokenService } from '@/api'
import { NotificationService } from '@/services'
import { ClientActions, getClient, is2FAEnabled } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useIO } from '../io/useIO'

const showPasswordRefusal = (response: ApiResponse<unknown>) => {
  const { code } = getAPIError(response)
  if (code === 'wrong_password' || code === 'captcha')
    NotificationService.showError(getErrorMessageByCode(code))
}

/** Switches two-factor authentication on or off, whichever it isn't. */
export const useSetup2FA = () => {
  const { isIO, runIO } = useIO()
  const is2FAClientEnabled = is2FAEnabled(useAppSelector(getClient))

  const send = async (password: string) => {
    const action = is2FAClientEnabled ? 'disable' : 'enable'
    const response = await Auth2FAApi.setupDeprecated({ password, action, type: 'push_and_sms' })
    // The switch changes what the client's tokens allow, so new ones are needed.
    await TokenService.identify(password)
    return response
  }

  const setup2FA = (password: string) =>
    runIO(() => send(password), {
      // Until the phone has been confirmed nothing has changed.
      store: ({ state }) => (state === 'SMS_REQUIRED' ? [] : ClientActions.setTwoFactor({ state })),
      onFailure: showPasswordRefusal,
    })

  return { isFetching: isIO, is2FAClientEnabled, setup2FA }
}
