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
    // Approved here at once: after a failed reload the client would otherwise be asked for a statement.
    if (isPassed) dispatch(BankAccountActions.approveBankAccount({ accountId }))
    return { done: true, value: isPassed }
  })

  const processGbgCheck = async () => {
    hasEnded.current = false
    const verdict = await process()
    if (verdict === 'fail' && !hasEnded.current) {
      // The check hasn't ended in time, but the account may be approved by now.
      setIsLooking(true)
      await waitForReload(fetchBankAccountsIO())
      setIsLooking(false)
    }
    return verdict
  }

  return { gbgStatus: isLooking ? 'checking' : state, processGbgCheck, gbgReset: reset }
}
