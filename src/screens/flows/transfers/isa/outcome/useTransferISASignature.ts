import { useState } from 'react'
import { defaultErrorMessage } from '@/api'
import { useAppSelector, useBackBlocker, useFlowReport } from '@/hooks'
import { NotificationService } from '@/services'
import { getISAProviders, getParameters } from '@/store'
import { getSignatureText, openSigningForm } from './signingForm'

export const useTransferISASignature = () => {
  const report = useFlowReport('TransferISASignatureScreen')
  const { transferISA } = useAppSelector(getParameters)
  const providers = useAppSelector(getISAProviders)
  const [hasFailed, setHasFailed] = useState(false)
  useBackBlocker()

  // The address goes with the journey, which therefore ends only once the page is there.
  const handleContinue = async () => {
    const address = transferISA?.jotform_link
    if (!address || (await openSigningForm(address))) return report('next')
    NotificationService.showError(defaultErrorMessage)
    setHasFailed(true)
  }

  return {
    text: getSignatureText(transferISA, providers),
    hasFailed,
    handleContinue,
    handleCancel: () => report('cancel'),
  }
}
