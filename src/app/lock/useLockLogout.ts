import { useState } from 'react'
import { logoutFor, useAppStore } from '@/hooks'
import { risksLockout } from '@/store'

/** A logout from the lock. It is held back while the client might not get in again. */
export const useLockLogout = () => {
  const { getState } = useAppStore()
  const [isHeldBack, setHeldBack] = useState(false)
  return {
    isHeldBack,
    logOut: (reason: string) => (risksLockout(getState()) ? setHeldBack(true) : void logoutFor(reason)),
    stay: () => setHeldBack(false),
  }
}
