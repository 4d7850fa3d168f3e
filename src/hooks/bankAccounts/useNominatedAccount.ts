import { useEffect, useState } from 'react'
import { getNominatedAccount } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { getOpenChoiceTime, useBankAccountIO } from './useBankAccountIO'

/**
 * For a screen that tells where money will go to or come from. After a nomination without an answer the stored
 * account may be the wrong one: until the platform has told there is none, and `doubt` is for `LoadFailure`.
 */
export const useNominatedAccount = () => {
  const account = useAppSelector(getNominatedAccount)
  const sentAt = useAppSelector(getOpenChoiceTime)
  const { settleChoiceIO } = useBankAccountIO()
  const [looked, setLooked] = useState<{ sentAt?: number; hasFailed: boolean }>()

  const look = async () => {
    setLooked(undefined)
    const { error } = await settleChoiceIO()
    setLooked({ sentAt, hasFailed: Boolean(error) })
  }

  useEffect(() => {
    if (sentAt) look()
  }, [sentAt])

  const last = looked?.sentAt === sentAt ? looked : undefined
  if (!sentAt || last?.hasFailed === false) return { account }
  return { account: null, doubt: { isLoading: !last, onRetry: look } }
}
