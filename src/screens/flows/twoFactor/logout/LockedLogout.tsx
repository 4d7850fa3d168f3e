import { useEffect, useRef, useState } from 'react'
import { Header } from '@/components'
import { Layout } from '@/ui'
import { PasswordCheck } from '../PasswordCheck'
import { usePasswordCheck } from '../usePasswordCheck'
import { LogoutWarning } from './LogoutWarning'

interface LockedLogoutProps {
  /** `enteredAt` is when the password was sent, in ms since the epoch. */
  onPassword: (enteredAt: number) => void
  /** Back to the lock. */
  onCancel: () => void
}

const PasswordPage = ({ onPassword, onCancel }: LockedLogoutProps) => {
  const isShown = useRef(false)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])
  // Once the client has cancelled, a late answer must not let whoever holds the phone by then choose a passcode.
  const { control, isFetching, handleConfirm } = usePasswordCheck(
    (enteredAt) => isShown.current && onPassword(enteredAt),
  )
  return (
    <Layout keyboard customHeader>
      <Header rightPartText="Cancel" onRightPartClick={onCancel} />
      <PasswordCheck
        text="This app may be your only way to sign in. Enter your Brimvale password to choose another passcode and a recovery method before you log out."
        control={control}
        isFetching={isFetching}
        onConfirm={handleConfirm}
      />
    </Layout>
  )
}

/**
 * Stands in for a logout from the lock after which the client might not get in again. Whoever knows the password needs
 * none: they choose another passcode.
 */
export const LockedLogout = ({ onPassword, onCancel }: LockedLogoutProps) => {
  const [isWarned, setWarned] = useState(false)
  return isWarned ? (
    <LogoutWarning isFromLock onCancel={onCancel} onSecure={() => setWarned(false)} />
  ) : (
    <PasswordPage onPassword={onPassword} onCancel={() => setWarned(true)} />
  )
}
