/*
 * Decides whether a client goes on from the start of the registration, loading the client's record
 * first when the store lacks it. The store is read at the time of each call, not from a render, so
 * a record that has just loaded is seen.
 */
import { useEffect } from 'react'
import { useAppStore, useClientIO, useFlowReport } from '@/hooks'
import { NotificationService } from '@/services'
import { getClient, isClientBusiness, isClientLoaded, isClientRegistered } from '@/store'

export const useInitialScreen = () => {
  const { getState } = useAppStore()
  const report = useFlowReport('InitialScreen')
  const { fetchClientIO } = useClientIO()

  const isUnknown = () => !isClientLoaded(getClient(getState()))

  // Until the client's record has loaded, one who is approved is sent here too.
  useEffect(() => {
    if (!isUnknown()) return
    fetchClientIO({ showError: false }).then(({ result: client }) => {
      if (isClientRegistered(client)) report('next')
    })
  }, [])

  const handleContinue = async () => {
    // Without a record the kind of client can't be told, so a failed load ends the call and the
    // client can press again.
    if (isUnknown() && (await fetchClientIO()).error) return
    const client = getClient(getState())
    // An individual goes on in either case, a business only once it is registered.
    if (!isClientBusiness(client) || isClientRegistered(client)) return report('next')
    report('cancel')
    NotificationService.showInfo('Please return to our website to complete your registration.')
  }

  return { handleContinue, handleCancel: () => report('cancel') }
}
