import { useState } from 'react'
import { useAppStore, useSmsSend } from '@/hooks'
import { getCurrentFlow } from '@/store'

/** What the phone is confirmed for. Read once, so that it doesn't change while the screen slides away. */
export const usePhoneJourney = () => {
  const { getState } = useAppStore()
  const [flowName] = useState(() => getCurrentFlow(getState()))
  return {
    sendSms: useSmsSend(flowName).action,
    /** The phone becomes a second factor. */
    isSetup2FA: flowName !== 'client-edit-phone',
  }
}
