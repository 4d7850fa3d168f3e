import { useEffect, useState } from 'react'
import { getNominatedAccount } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { getOpenChoiceTime, useBankAccountIO } from './useBankAccountIO'
import { useBankAccountsStatus } from './useBankAccountsStatus'

/**
 * For a screen that tells where money will go to or come from. After a nomination without an answer the stored
 * account may be the wrong one: there is none then until the platform has told.
 */
export const useNominatedAccount = () => {
  const stored = useAppSelector(getNominatedAccount)
  const sentAt = useAppSelector(getOpenChoiceTime)
  const { settleChoiceIO } = useBankAccountIO()
  const list = useBankAccountsStatus()
  const [looked, setLooked] = useState<{ sentAt?: number; status: 'failed' | 'answered' }>()

  const look = async () => {
    setLooked(undefined)
    const { error } = await settleChoiceIO()
    setLooked({ sentAt, status: error ? 'failed' : 'answered' })
  }

  useEffect(() => {
    if (sentAt) look()
  }, [sentAt])

  const openStatus = looked && looked.sentAt === sentAt ? looked.status : ('loading' as const)
  const status = sentAt ? openStatus : list.status
  return { account: status === 'answered' ? stored : null, status, retry: sentAt ? look : list.retry }
}
