/*
 * Makes a recovery phrase and confirms it by its id once the client has agreed. Focus starts
 * generate; handleSubmit then sends the id of the phrase in the state, reloads the account's data
 * and reports 'next'. Both share isBusy, so a phrase can't be replaced while it is being
 * confirmed, nor confirmed while another is being made.
 */
import { useRef, useState } from 'react'
import type { RecoveryPhrase } from '@/api'
import { defaultErrorMessage } from '@/api'
import { clipboard } from '@/device'
import {
  useAppStore,
  useClientIO,
  useFlowReport,
  useOnFocus,
  useRecoveryCodeIO,
  useRequestFetch,
  useTwoFactorReload,
} from '@/hooks'
import { NotificationService, session, waitForReload } from '@/services'
import { fetchAuthFactorsIO, getClient, getParameters, is2FAEnabled } from '@/store'
import { useAnchorProvider } from '@/ui'

/** The phrase lives here and nowhere else. The one that is confirmed is always the one on the screen. */
export const useRecoveryCodeScreen = () => {
  const { dispatch, getState } = useAppStore()
  const report = useFlowReport('RecoveryCodeScreen')
  const { generateRecoveryCodeIO, confirmRecoveryCodeIO, setupRecoveryCodeIO } = useRecoveryCodeIO()
  const { fetchClientIO } = useClientIO()
  const reloadTwoFactor = useTwoFactorReload()
  const { isLoading, setRequestStatus } = useRequestFetch()
  const { scrollableRef, scrollToAnchor } = useAnchorProvider('recovery-code')
  const [recoveryCode, setRecoveryCode] = useState<RecoveryPhrase>()
  const [hasFailed, setFailed] = useState(false)
  const [agreements, setAgreements] = useState(false)
  const [isErrorAgreements, setErrorAgreements] = useState(false)
  /** A phrase is being made or confirmed. Not in the state: two presses in one tick must know of each other. */
  const isBusy = useRef(false)

  // The old phrase leaves the screen during the request, but this closure still holds it: without
  // a result it comes back and the tick stays. A new phrase clears the tick, since the client
  // hasn't written that one down yet.
  const generate = async () => {
    if (isBusy.current) return
    isBusy.current = true
    setRecoveryCode(undefined)
    setFailed(false)
    const { result } = await generateRecoveryCodeIO()
    setRecoveryCode(result ?? recoveryCode)
    setFailed(!result)
    if (result) setAgreements(false)
    isBusy.current = false
  }
  // Coming back to the screen keeps a phrase that is already there; after a failure that left
  // none, it tries again.
  useOnFocus(() => recoveryCode ?? generate())

  const reload = async (isAccepted: boolean) => {
    // The watch starts before the first request, so that a sign-out during it stops the second.
    const isSignedOut = session.watch()
    await (isAccepted ? reloadTwoFactor() : fetchClientIO())
    if (!isSignedOut()) await dispatch(fetchAuthFactorsIO())
  }

  const handleSubmit = async () => {
    if (!recoveryCode || isBusy.current) return
    if (!agreements) {
      setErrorAgreements(true)
      return scrollToAnchor({ name: 'agreements' })
    }
    const isSignedOut = session.watch()
    isBusy.current = true
    setRequestStatus('fetch')
    // After a set-up link, the client's record already says that the second factor is on.
    const isSetup = getParameters(getState()).wasTwoFactorOff || !is2FAEnabled(getClient(getState()))
    const { error } = await (isSetup ? setupRecoveryCodeIO : confirmRecoveryCodeIO)(recoveryCode.id)
    if (isSignedOut()) return
    await waitForReload(reload(!error))
    // Done means no error and a flow that took the step. isBusy then stays true, so presses while
    // the screen leaves do nothing; otherwise it is released for another try.
    const isDone = !error && report('next')
    isBusy.current = isDone
    setRequestStatus(isDone ? 'success' : 'error')
  }

  const handleCopy = async () => {
    if (!recoveryCode) return
    await clipboard.copy(recoveryCode.raw).then(
      () => NotificationService.showSuccess('Recovery phrase copied'),
      () => NotificationService.showError(defaultErrorMessage),
    )
  }

  // Any change of the box removes the error mark; the next submit judges afresh.
  const handleChangeAgreements = (isAgreed: boolean) => {
    setErrorAgreements(false)
    setAgreements(isAgreed)
  }

  return {
    scrollableRef,
    isLoading,
    agreements,
    isErrorAgreements,
    recoveryCode,
    hasFailed,
    handleSubmit,
    generateRecoveryCode: generate,
    handleCopy,
    handleChangeAgreements,
  }
}
