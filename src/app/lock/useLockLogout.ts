import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { logoutFor, useAppStore } from '@/hooks'
import { isRecent } from '@/services'
import { risksLockout } from '@/store'

/** A logout from the lock. It is held back while the client might not get in again. */
export const useLockLogout = (isLocked: boolean) => {
  const { getState } = useAppStore()
  const [isHeldBack, setHeldBack] = useState(false)
  if (isHeldBack && !isLocked) setHeldBack(false)
  /** When somebody was last seen on the lock, in ms since the epoch. The app's own note stands still meanwhile. */
  const seenAt = useRef(0)

  /**
   * Call it at each sign of somebody at the phone. What was typed in place of the passcode is not for whoever comes
   * next: after too long the passcode is asked for again, and the answer is true.
   */
  const endIfLeft = () => {
    const isLeft = isHeldBack && !isRecent(seenAt.current)
    if (isLeft) setHeldBack(false)
    seenAt.current = Date.now()
    return isLeft
  }
  const handleMove = useEffectEvent(endIfLeft)
  useEffect(() => {
    const moves = AppState.addEventListener('change', () => handleMove())
    return () => moves.remove()
  }, [])

  return {
    isHeldBack,
    endIfLeft,
    logOut: (reason: string) => {
      seenAt.current = Date.now()
      if (risksLockout(getState())) setHeldBack(true)
      else logoutFor(reason)
    },
    stay: () => setHeldBack(false),
  }
}

export type LockLogout = ReturnType<typeof useLockLogout>
