import { useState } from 'react'
import { useAppRefresh, useAppSelector, useVisitorRefresh } from '@/hooks'
import { isAuthorized } from '@/store'

const VisitorRefresh = () => {
  useVisitorRefresh()
  return null
}

const ClientRefresh = () => {
  useAppRefresh()
  return null
}

/**
 * Draws nothing: loads the data anew when the store says so. The client's loaders come with the first sign-in, which
 * asks for a refresh once they are there. Then they stay: one asked for just as they left would be missed.
 */
export const DataRefresh = () => {
  const isSignedIn = useAppSelector(isAuthorized)
  const [hasHadClient, setHasHadClient] = useState(isSignedIn)
  if (isSignedIn && !hasHadClient) setHasHadClient(true)
  return hasHadClient ? <ClientRefresh /> : <VisitorRefresh />
}
