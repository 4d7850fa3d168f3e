import type { ApiError, ApiResponse, IOResult } from '@/api'
import { Auth2FAApi, defaultErrorMessage, getResponseError, isVerdict, raiseScope } from '@/api'
import { NotificationService, session } from '@/services'
import {
  AuthActions,
  ClientActions,
  getAuthFactors,
  getClient,
  is2FAEnabled,
  is2FASetupNeeded,
  learn,
} from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTwoFactorLook } from './useTwoFactorLook'

interface Setup {
  /**
   * Whether two-factor authentication was off before the link. If so, the recovery phrase is part of the set-up, and
   * is confirmed by a call of its own.
   */
  wasTwoFactorOff: boolean
}

const getReason = ({ data }: ApiResponse<unknown>) => {
  const { error } = (data ?? {}) as { error?: unknown }
  return typeof error === 'string' ? error : undefined
}

/** Whether the link was refused. A 401 says so in words; one that is about the app's own token has only a code. */
const isRefused = (response: ApiResponse<unknown>) =>
  isVerdict(response) || (response.status === 401 && Boolean(getReason(response)?.includes(' ')))

/** A refused link is explained in the platform's own words. */
const getError = (response: ApiResponse<unknown>): ApiError => {
  const message = (isRefused(response) && getReason(response)) || getResponseError(response)
  return { code: message, message }
}

export const useSetupLinkIO = () => {
  const { dispatch, getState } = useAppStore()
  const { runIO, runOnceIO } = useIO(getError)
  const { lookFor } = useTwoFactorLook()

  // The list of factors tells that a phone gets the pushes, but not which one. So a link that moves them to this
  // phone never counts as accepted without an answer: the client might give the old phone away too early.
  const setup: Change<null, Setup, Setup & { isFirst: boolean }> = {
    kind: 'two-factor-link',
    look: ({ before }) =>
      lookFor(({ isEnabled, factors }) =>
        before?.isFirst && isEnabled && factors.includes('PUSH')
          ? { wasTwoFactorOff: before.wasTwoFactorOff }
          : undefined,
      ),
  }

  const send = async (token: string): Promise<IOResult<Setup>> => {
    // From here on this phone may be the client's only way in, also if the app ends now.
    const call = async () => {
      const client = getClient(getState())
      if (!is2FAEnabled(client)) dispatch(ClientActions.setTwoFactor({ state: 'UNSURE' }))
      const response = await Auth2FAApi.setup({ factor: 'PUSH', token, action: 'enable' })
      const isStillUnsure = getClient(getState()).tfa === 'UNSURE'
      if (isStillUnsure && isRefused(response)) dispatch(ClientActions.setTwoFactor({ state: client.tfa }))
      return response
    }
    // A client for whom the set-up is required can load nothing before it is done, so only a new token tells.
    if (is2FASetupNeeded(getState()))
      return runIO(() => raiseScope(call), { showError: false, pick: () => ({ wasTwoFactorOff: true }) })
    if (!(await dispatch(learn(['authFactors', 'client'])))) return { error: { code: defaultErrorMessage } }
    const wasTwoFactorOff = !is2FAEnabled(getClient(getState()))
    const isFirst = wasTwoFactorOff || !getAuthFactors(getState()).includes('PUSH')
    return runOnceIO(call, {
      ...setup,
      asked: null,
      before: { wasTwoFactorOff, isFirst },
      earlier: 'isAmended',
      showError: false,
      pick: () => ({ wasTwoFactorOff }),
    })
  }

  /** Switches two-factor authentication on with the token of a set-up link. */
  const setup2FAIO = async (token: string) => {
    const isSignedOut = session.watch()
    const outcome = await send(token)
    if (isSignedOut()) return outcome
    if (outcome.error) {
      NotificationService.showError(outcome.error.message ?? defaultErrorMessage)
      // A record that has come since the call left may be older, and have called it off.
      if (outcome.error.meta?.isUnsettled && !is2FAEnabled(getClient(getState())))
        dispatch(ClientActions.setTwoFactor({ state: 'UNSURE' }))
    } else {
      dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
      dispatch(AuthActions.addAuthFactor('PUSH'))
    }
    return outcome
  }

  return { setup2FAIO }
}
