import { useRef, useState } from 'react'
import { BankAccountsApi } from '@/api'
import { useAppStore, useBankAccountIO, useCheck } from '@/hooks'
import { session, waitForReload } from '@/services'
import { BankAccountActions, getNominatedAccount } from '@/store'

/** Waits for the check that the nominated account is the client's own. */
export const useGbgCheck = () => {
  const { dispatch, getState } = useAppStore()
  const { fetchBankAccountsIO } = useBankAccountIO()
  const hasEnded = useRef(false)
  const [isLooking, setIsLooking] = useState(false)

  const { state, process, reset } = useCheck(async () => {
    const isSignedOut = session.watch()
    const accountId = getNominatedAccount(getState())?.id
    if (!accountId) return { done: true, value: false }
    const { ok, data } = await BankAccountsApi.checkBankAccountStatus(accountId)
    if (!ok || data?.status !== 'complete' || isSignedOut()) return { done: false }
    hasEnded.current = true
    const isPassed = data.result === 'pass'
    // Or a reload that fails would ask for a statement all the same.
    if (isPassed) dispatch(BankAccountActions.approveBankAccount({ accountId }))
    return { done: true, value: isPassed }
  })

  const processGbgCheck = async () => {
    hasEnded.current = false
    const verdict = await process()
    if (verdict === 'success') fetchBankAccountsIO()
    if (verdict === 'fail' && !hasEnded.current) {
      // Only the wait is over: the account may have been approved all the same.
      setIsLooking(true)
      await waitForReload(fetchBankAccountsIO())
      setIsLooking(false)
    }
    return verdict
  }

  return { gbgStatus: isLooking ? 'checking' : state, processGbgCheck, gbgReset: reset }
}
