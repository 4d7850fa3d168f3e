import { useState } from 'react'
import type { ToastConfigParams } from 'react-native-toast-message'
import { useAppLock } from '@/hooks'
import type { MessageBannerProps } from './MessageBanner'
import { MessageBanner } from './MessageBanner'

/**
 * A message that has gone stays drawn beyond the screen's edge, where a screen reader finds it. The lock wipes it:
 * it may name a sum or a portfolio.
 */
export const ToastBanner = ({ type, text1, isVisible }: ToastConfigParams<unknown>) => {
  const { isAppLockVisible } = useAppLock()
  const [wasWiped, setWasWiped] = useState(false)
  const isWiped = !isVisible && (wasWiped || isAppLockVisible)
  if (isWiped !== wasWiped) setWasWiped(isWiped)
  return <MessageBanner type={type as MessageBannerProps['type']} message={isWiped ? undefined : text1} />
}
