/*
 * Holds the code field's form state and decides when the notice of a block is shown. `reset`
 * empties the field after an absence and before a resend.
 */
import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import type { SmsConfirmationState } from '@/hooks'
import { ResendStatus, useAfterAbsence } from '@/hooks'

interface Options {
  codeError: string
  resendStatus: ResendStatus
  state: SmsConfirmationState
  onResend: () => unknown
}

export const useSmsConfirmationForm = ({ codeError, resendStatus, state, onResend }: Options) => {
  const { control, reset, setError } = useForm({ defaultValues: { code: '' }, mode: 'onChange' })
  useAfterAbsence(() => reset())
  useEffect(() => {
    if (codeError) setError('code', { type: 'pattern', message: codeError })
  }, [codeError])

  const isBlocked = resendStatus === ResendStatus.BLOCKED
  // Keeps the props last seen, so a change is noticed during render. A new block gives `isShown:
  // true`; a later change of `state` under the same block gives `false`.
  const [notice, setNotice] = useState({ isBlocked, state, isShown: isBlocked })
  // The notice comes with the block, and makes room for what the next check has to say.
  if (notice.isBlocked !== isBlocked || notice.state !== state)
    setNotice({ isBlocked, state, isShown: isBlocked && !notice.isBlocked })

  return {
    control,
    isBlockShown: notice.isShown,
    // The spread keeps the props last seen, so the next render doesn't take this for a change.
    showBlock: () => setNotice({ ...notice, isShown: true }),
    handleResend: () => {
      reset()
      return onResend()
    },
  }
}
