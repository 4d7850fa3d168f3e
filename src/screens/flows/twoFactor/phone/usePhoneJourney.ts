import { useState } from 'react'
import { useAppStore, useSmsSend } from '@/hooks'
import { getCurrentFlow } from '@/store'

/** What the phone is confirmed for. Read once, so that it doesn't change while the screen slides away. */
export const usePhoneJourney = () => {
  const { getState } = useAppStore()
  const [flowName] = useState(() => getCurrentFlow(getState()))
  return {
    sendSms: useSmsSend(flowName).action,
    isSetup2FA: flowName === 'client-setup2FA-v2' || flowName === 'client-setup2FA-v3',
    isEditPhone: flowName === 'client-edit-phone',
  }
}
