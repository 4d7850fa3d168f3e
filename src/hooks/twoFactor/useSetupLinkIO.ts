import type { ApiError, ApiResponse, IOResult } from '@/api'
import { Auth2FAApi, defaultErrorMessage, isRefusal, raiseScope } from '@/api'
import { NotificationService, session } from '@/services'
import { ClientActions, getClient, is2FAEnabled, is2FASetupNeeded } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTwoFactorLook } from './useTwoFactorLook'

interface Setup {
  /** Before the link. Then the recovery phrase is part of the set-up, and has a call of its own. */
  wasTwoFactorOff: boolean
}

/** A refused link is explained in the platform's own words. */
const getError = (response: ApiResponse<unknown>): ApiError => {
  const { error } = (response.data ?? {}) as { error?: string }
  const message = (isRefusal(response) && error) || defaultErrorMessage
  return { code: message, message }
}

export const useSetupLinkIO = () => {
  const { dispatch, getState } = useAppStore()
  const { runIO, runOnceIO } = useIO(getError)
  const { lookFor } = useTwoFactorLook()

  const setup: Change<null, Setup, Setup> = {
    kind: 'two-factor-link',
    look: ({ before }) =>
      lookFor(({ isEnabled, factors }) => (isEnabled && factors.includes('PUSH') ? before : undefined)),
  }

  const send = (token: string): Promise<IOResult<Setup>> => {
    const call = () => Auth2FAApi.setup({ factor: 'PUSH', token, action: 'enable' })
    // Whoever must set it up can load nothing before that is done: only a new token tells.
    if (is2FASetupNeeded(getState()))
      return runIO(() => raiseScope(call), { showError: false, pick: () => ({ wasTwoFactorOff: true }) })
    const before = { wasTwoFactorOff: !is2FAEnabled(getClient(getState())) }
    return runOnceIO(call, {
      ...setup,
      asked: null,
      before,
      amends: true,
      showError: false,
      pick: () => before,
    })
  }

  /** Switches two-factor authentication on with the token of a set-up link. */
  const setup2FAIO = async (token: string) => {
    const isSignedOut = session.watch()
    const outcome = await send(token)
    if (isSignedOut()) return outcome
    if (outcome.error) NotificationService.showError(outcome.error.message ?? defaultErrorMessage)
    else dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
    return outcome
  }

  return { setup2FAIO }
}
