import { useState } from 'react'
import type { ToastConfigParams } from 'react-native-toast-message'
import { useAppLock, useAppSelector } from '@/hooks'
import { isAuthorized } from '@/store'
import type { MessageBannerProps } from './MessageBanner'
import { MessageBanner } from './MessageBanner'

/**
 * A message that has gone stays drawn beyond the screen's edge, where a screen reader finds it. The lock and a
 * logout wipe it: it may name a sum or a portfolio.
 */
export const ToastBanner = ({ type, text1, isVisible }: ToastConfigParams<unknown>) => {
  const { isAppLockVisible } = useAppLock()
  const isSignedIn = useAppSelector(isAuthorized)
  const [isForClient, setIsForClient] = useState(isSignedIn)
  if (isVisible && isForClient !== isSignedIn) setIsForClient(isSignedIn)

  const [wasWiped, setWasWiped] = useState(false)
  const isWiped = !isVisible && (wasWiped || isAppLockVisible || (isForClient && !isSignedIn))
  if (isWiped !== wasWiped) setWasWiped(isWiped)
  return <MessageBanner type={type as MessageBannerProps['type']} message={isWiped ? undefined : text1} />
}
