import { useState } from 'react'
import type { TwoFactorSetup } from '@/api'
import { Auth2FAApi, TokenService } from '@/api'
import { session, waitForReload } from '@/services'
import { AuthActions, ClientActions, getClient, is2FAEnabled } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTwoFactorLook } from '../twoFactor/useTwoFactorLook'

type Action = 'enable' | 'disable'

/** Switches two-factor authentication off if it was on when the screen opened, and on if it was off. */
export const useSetup2FA = () => {
  const { getState } = useAppStore()
  const { isIO, runOnceIO } = useIO()
  const { lookFor } = useTwoFactorLook()
  // Read once: if it followed the store, a second try after a lost answer would switch back.
  const [is2FAClientEnabled] = useState(() => is2FAEnabled(getClient(getState())))
  const action: Action = is2FAClientEnabled ? 'disable' : 'enable'

  const change: Change<Action, TwoFactorSetup> = {
    kind: 'two-factor-switch',
    look: ({ asked }) =>
      lookFor(({ isEnabled }): TwoFactorSetup | undefined =>
        isEnabled === (asked === 'enable') ? { state: isEnabled ? 'ENABLED' : 'DISABLED' } : undefined,
      ),
  }

  const send = async (password: string) => {
    const isSignedOut = session.watch()
    const response = await Auth2FAApi.setupDeprecated({ password, action, type: 'push_and_sms' })
    // The switch changes what the client's tokens allow, so new ones are needed. Whether it has worked is told by its
    // own answer alone.
    if (!isSignedOut()) await waitForReload(TokenService.identify(password, { showError: false }))
    return response
  }

  const setup2FA = (password: string) =>
    runOnceIO(() => send(password), {
      ...change,
      asked: action,
      earlier: 'isAmended',
      store: ({ state }) => {
        // Until the phone has been confirmed nothing has changed.
        if (state === 'SMS_REQUIRED') return []
        const keep = ClientActions.setTwoFactor({ state })
        return state === 'DISABLED' ? [keep, AuthActions.setAuthFactors({ authFactors: [] })] : keep
      },
    })

  return { isFetching: isIO, is2FAClientEnabled, setup2FA }
}
