import { useEffect, useState } from 'react'
import { useAppSelector } from '@/hooks'
import { hasLoggedIn } from '@/store'

/** Milliseconds in which screens and sheets leave. */
const leavingTime = 600

/**
 * True from a logout on the passcode screen until the client's screens and sheets have gone. They are still drawn
 * while they leave, and anybody who holds the phone can log out there.
 */
export const useLogoutCover = (isPasscodeAsked: boolean) => {
  const isSignedIn = useAppSelector(hasLoggedIn)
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
