import { useState } from 'react'
import { useAppRefresh, useAppSelector, usePlannedPaymentsUpkeep, useVisitorRefresh } from '@/hooks'
import { isAuthorized } from '@/store'

const VisitorRefresh = () => {
  useVisitorRefresh()
  return null
}

const ClientRefresh = () => {
  useAppRefresh()
  usePlannedPaymentsUpkeep()
  return null
}

/**
 * Draws nothing; loads the data again when the store asks for it. The loaders of a client's data are mounted with the
 * first sign-in, and then stay: a refresh that is asked for while they are being removed would be missed.
 */
export const DataRefresh = () => {
  const isSignedIn = useAppSelector(isAuthorized)
  const [hasHadClient, setHasHadClient] = useState(isSignedIn)
  if (isSignedIn && !hasHadClient) setHasHadClient(true)
  return hasHadClient ? <ClientRefresh /> : <VisitorRefresh />
}
