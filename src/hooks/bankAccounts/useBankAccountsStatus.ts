import { useEffect } from 'react'
import { areBankAccountsLoaded, areTrueLayerAccountsLoaded } from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useLoadEnd } from '../screenData/useLoadEnd'
import { useBankAccountIO } from './useBankAccountIO'

/**
 * The accounts come with the refresh of all data. A screen that goes by them asks again when that has failed, and
 * until then takes an empty list for nothing: the client may well have a verified account.
 */
export const useBankAccountsStatus = ({ needsLinks = false } = {}) => {
  const { fetchBankAccountsIO, fetchTrueLayerAccountsIO } = useBankAccountIO()
  const isLoaded = useAppSelector(
    (state) => areBankAccountsLoaded(state) && (!needsLinks || areTrueLayerAccountsLoaded(state)),
  )
  const { load, hasEnded } = useLoadEnd(() =>
    Promise.all([fetchBankAccountsIO(), needsLinks && fetchTrueLayerAccountsIO()]),
  )

  useEffect(() => {
    if (!isLoaded) load()
  }, [])

  const missingStatus = hasEnded ? ('failed' as const) : ('loading' as const)
  return { status: isLoaded ? ('answered' as const) : missingStatus, retry: load }
}
