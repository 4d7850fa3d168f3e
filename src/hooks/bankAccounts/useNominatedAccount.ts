import { useEffect, useState } from 'react'
import { getNominatedAccount } from '@/store'
import { useOnFocus } from '../flow/useOnFocus'
import { useAppSelector } from '../io/useAppSelector'
import { getOpenChoiceTime, useBankAccountIO } from './useBankAccountIO'

/**
 * The account where money will go to or come from, for a screen that names it. After a nomination without an answer
 * the stored account may be the wrong one: until the platform has told, `account` is null, and `doubt` holds the
 * props for `LoadFailure`. One that waits for its approval may have got it since: that is looked up at each visit.
 */
export const useNominatedAccount = () => {
  const account = useAppSelector(getNominatedAccount)
  const sentAt = useAppSelector(getOpenChoiceTime)
  const { fetchBankAccountsIO, settleChoiceIO } = useBankAccountIO()
  const [looked, setLooked] = useState<{ sentAt?: number; hasFailed: boolean }>()

  const look = async () => {
    setLooked(undefined)
    const { error } = await settleChoiceIO()
    setLooked({ sentAt, hasFailed: Boolean(error) })
  }

  useOnFocus(() => account?.state !== 'APPROVED' && fetchBankAccountsIO({ showError: false }))

  useEffect(() => {
    if (sentAt) look()
  }, [sentAt])

  const last = looked?.sentAt === sentAt ? looked : undefined
  if (!sentAt || last?.hasFailed === false) return { account }
  return { account: null, doubt: { isLoading: !last, onRetry: look } }
}
