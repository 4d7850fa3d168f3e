import type { IOResult } from '@/api'
import { Auth2FAApi } from '@/api'
import { AuthActions, ClientActions, getAuthFactors } from '@/store'
import type { Change } from '../io/changeNote'
import { useAppStore } from '../io/useAppStore'
import { useIO } from '../io/useIO'
import { useTwoFactorLook } from '../twoFactor/useTwoFactorLook'

/** The recovery phrase of the client who is signed in. */
export const useRecoveryCodeIO = () => {
  const { dispatch, getState } = useAppStore()
  const { isIO, runIO, runOnceIO, settleIO } = useIO()
  const { lookFor } = useTwoFactorLook()

  // The list of factors tells that there is a phrase, but not which one. So a phrase that replaces another never
  // counts as confirmed without an answer: the client confirms it again, which does no harm.
  const confirmation: Change<{ id: number }, true, { isFirst: boolean }> = {
    kind: 'recovery-phrase',
    look: ({ before }) =>
      lookFor(({ factors }) => (before?.isFirst && factors.includes('RECOVERY_CODE')) || undefined),
    onMade: () => {
      dispatch(ClientActions.setTwoFactor({ state: 'ENABLED' }))
      dispatch(AuthActions.addAuthFactor('RECOVERY_CODE'))
    },
  }

  const confirm = async (id: number, isSetup: boolean): Promise<IOResult<true>> => {
    // An earlier phrase may have been confirmed without an answer. This has to be known before the factors are read.
    const earlier = await settleIO(confirmation)
    if (earlier.error) return { error: earlier.error }
    if (earlier.result?.asked.id === id) return { result: true }

    const factors = getAuthFactors(getState())
    const isKnown = isSetup || factors.length > 0
    return runOnceIO(
      () => (isSetup ? Auth2FAApi.setupRecoveryCode(id) : Auth2FAApi.confirmRecoveryCode(id)),
      {
        ...confirmation,
        asked: { id },
        before: { isFirst: isKnown && !factors.includes('RECOVERY_CODE') },
        earlier: 'isSettled',
        pick: () => true as const,
      },
    )
  }

  return {
    isIO,
    generateRecoveryCodeIO: () => runIO(Auth2FAApi.generateRecoveryCode),
    /** While two-factor authentication is on. */
    confirmRecoveryCodeIO: (id: number) => confirm(id, false),
    /** While it is being set up. */
    setupRecoveryCodeIO: (id: number) => confirm(id, true),
  }
}
