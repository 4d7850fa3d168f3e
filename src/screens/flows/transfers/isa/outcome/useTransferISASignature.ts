/*
 * Drives the final step of an ISA transfer: it opens the form to sign and ends the journey once
 * that has opened, when there is no address or when the client cancels. If the screen goes away in
 * another manner, its cleanup offers the form in an alert instead. `isLeftByClient` tells these
 * two cases apart.
 */
import { useEffect, useRef, useState } from 'react'
import { defaultErrorMessage } from '@/api'
import { useAppSelector, useAppStore, useFlowReport } from '@/hooks'
import { NotificationService, session } from '@/services'
import { getISAProviders, getParameters, PortfolioActions } from '@/store'
import { getSignatureText, offerSigningForm, openSigningForm } from './signingForm'

export const useTransferISASignature = () => {
  const report = useFlowReport('TransferISASignatureScreen')
  const { dispatch, getState } = useAppStore()
  // Kept here: a link or a push ends the journey, and its parameters with it.
  const [transferISA] = useState(() => getParameters(getState()).transferISA)
  const providers = useAppSelector(getISAProviders)
  const [hasFailed, setHasFailed] = useState(false)

  const forget = () => {
    dispatch(PortfolioActions.setISATransferToSign({ transfer: null }))
  }

  const isLeftByClient = useRef(false)
  useEffect(() => {
    // Starts watching at mount, so that the cleanup can tell whether the session has ended since.
    // A client who has signed out gets no offer.
    const isSignedOut = session.watch()
    return () => {
      if (transferISA && !isLeftByClient.current && !isSignedOut())
        offerSigningForm(transferISA, providers, forget)
    }
  }, [])

  const leave = (event: 'next' | 'cancel') => {
    // Set before the report, which may unmount the screen: the cleanup would otherwise offer a
    // form that the client has just opened or declined.
    isLeftByClient.current = true
    report(event)
  }

  // The journey holds the form's address, so it ends only once the form has opened.
  const handleContinue = async () => {
    const address = transferISA?.jotform_link
    // Without an address there is nothing to open, so the journey simply goes on. A refused
    // address falls through to the error and brings up Cancel.
    if (!address || (await openSigningForm(address, forget))) return leave('next')
    NotificationService.showError(defaultErrorMessage)
    setHasFailed(true)
  }

  return {
    text: getSignatureText(transferISA, providers),
    hasFailed,
    handleContinue,
    handleCancel: () => {
      forget()
      leave('cancel')
    },
  }
}
