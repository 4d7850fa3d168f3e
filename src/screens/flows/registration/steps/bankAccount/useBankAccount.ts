/*
 * Carries a nomination from the form to its verdict. The numbers are saved first, because the
 * check looks up the nominated account in the store. A passed or a failed verdict both lead to the
 * submit, and the next page follows from what is stored by then; an unknown verdict ends without
 * one, so the client can press again.
 */
import { useEffect, useState } from 'react'
import { useCheckedForm } from '@/fields'
import { isNominationOpen, useAppStore, useBankAccount as useBankAccounts } from '@/hooks'
import { wait } from '@/services'
import { getNominatedAccount } from '@/store'
import type { StepProps } from '../StepProps'
import { trackStep } from '../trackStep'
import { useEditReport } from '../useEditReport'
import type { BankAccountForm } from './fields'
import { useGbgCheck } from './useGbgCheck'

/** Milliseconds for which the tick of a passed check shows. */
const tickTime = 3000

export const useBankAccount = ({ onSubmit, onValidationStatusChange, onEdit }: StepProps) => {
  const { getState } = useAppStore()
  const { isIO, makeBankAccount } = useBankAccounts()
  const { gbgStatus, processGbgCheck, gbgReset } = useGbgCheck()
  // Read once on mount, so the starting values stay the same when a save changes the store.
  const [held] = useState(() => getNominatedAccount(getState()))
  const [isKept, setIsKept] = useState(held !== null)
  const { control, handleSubmit, setValue, trigger } = useCheckedForm<BankAccountForm>(
    { sort_code: held?.sort_code ?? '', account_number: held?.account_number ?? '' },
    { mode: 'onBlur' },
  )
  useEditReport(control, onEdit)

  // Checks the emptied fields only after they are drawn, because that clears their errors.
  useEffect(() => {
    if (held && !isKept) trigger()
  }, [held, isKept, trigger])

  /** A nomination is changed only by typing both numbers anew. */
  const handleFocus = () => {
    if (!isKept) return
    setValue('sort_code', '')
    setValue('account_number', '')
    setIsKept(false)
  }

  const nominate = async (numbers: BankAccountForm) => {
    onValidationStatusChange(true)
    // Kept numbers whose nomination is no longer open need no new request and no new check.
    if (isKept && !isNominationOpen(getState())) return onSubmit()
    // The id is read afresh, since an earlier press may have stored an account that wasn't there
    // on mount.
    const { error } = await makeBankAccount(numbers, getNominatedAccount(getState())?.id)
    if (error) return
    trackStep('nominated_bank_account_submitted')
    const verdict = await processGbgCheck()
    if (verdict === 'unknown') return
    if (verdict === 'success') trackStep('nominated_bank_account_verified')
    // The reset comes after the pause, or the tick would vanish at once. A failed check has
    // nothing to show and moves on.
    await wait(verdict === 'success' ? tickTime : 0)
    gbgReset()
    onSubmit()
  }

  return {
    isIO,
    control,
    gbgStatus,
    handleFocus,
    // Numbers that break a rule remove the pages behind the step.
    handleContinue: () => handleSubmit(nominate, () => onValidationStatusChange(false))(),
  }
}
