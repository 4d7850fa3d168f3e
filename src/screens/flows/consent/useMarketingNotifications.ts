/*
 * Keeps the tick and sends the consent, moving on only once that succeeds.
 */
import { useState } from 'react'
import { useFlowReport, useNotificationIO } from '@/hooks'

export const useMarketingNotifications = () => {
  const report = useFlowReport('MarketingNotificationsScreen')
  const { isIO, updateNotificationIO } = useNotificationIO()
  const [isAgreed, setIsAgreed] = useState(false)

  // Doesn't check `isAgreed` and always sends `enabled: true`: the screen must keep Continue
  // disabled until the box is ticked.
  const handleContinue = async () => {
    const { error } = await updateNotificationIO({ type: 'PROMO', enabled: true })
    if (!error) report('next')
  }

  return { isIO, isAgreed, setIsAgreed, handleContinue, handleSkip: () => report('skip') }
}
