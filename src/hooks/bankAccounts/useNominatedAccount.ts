import { useEffect, useState } from 'react'
import { getNominatedAccount } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { getOpenChoiceTime, useBankAccountIO } from './useBankAccountIO'

/**
 * For a screen that tells where money will go to or come from. After a nomination without an answer the stored
 * account may be the wrong one: there is none then until the platform has told.
 */
export const useNominatedAccount = () => {
  const stored = useAppSelector(getNominatedAccount)
  const sentAt = useAppSelector(getOpenChoiceTime)
  const { settleChoiceIO } = useBankAccountIO()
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
  const status = sentAt ? openStatus : 'answered'
  return { account: status === 'answered' ? stored : null, status, retry: look }
}
