import { useEffect, useState } from 'react'
import { useAppSelector } from '@/hooks'
import { isFullyAuthorized } from '@/store'

/** Milliseconds in which screens and sheets leave. */
const leavingTime = 600

/**
 * Anybody can log out at the keypad, and the client's screens and sheets leave as they were last drawn. True from
 * such a logout until they have gone.
 */
export const useLogoutCover = (isPasscodeAsked: boolean) => {
  const isSignedIn = useAppSelector(isFullyAuthorized)
  const [wasAsked, setWasAsked] = useState(isPasscodeAsked)
  if (isSignedIn && wasAsked !== isPasscodeAsked) setWasAsked(isPasscodeAsked)

  const isCovered = wasAsked && !isSignedIn
  useEffect(() => {
    if (!isCovered) return
    const timer = setTimeout(() => setWasAsked(false), leavingTime)
    return () => clearTimeout(timer)
  }, [isCovered])
  return isCovered
}
