/*
 * Warns that a logout may lock the client out, and keeps the logout button disabled until the
 * checkbox is ticked. Cancel and the link in the text call the props' callbacks, so the component
 * knows no flow and its caller decides where they lead. The logout goes through confirmLogout,
 * which receives the caller's isFromLock.
 */
import { useState } from 'react'
import { Header } from '@/components'
import type { AlertOptions } from '@/device'
import { CheckboxField } from '@/fields'
import { Typography } from '@/theme'
import { Button, Footer, Layout, TextLink } from '@/ui'
import { Message } from '../Message'
import { confirmLogout } from './confirmLogout'

/**
 * isFromLock comes from AlertOptions; when a caller leaves it out, confirmLogout gets it as
 * undefined.
 */
interface LogoutWarningProps extends AlertOptions {
  onCancel: () => void
  /** Back to where another way to sign in can be set up. */
  onSecure: () => void
}

/** The last word before a logout after which the client may not get in again. */
export const LogoutWarning = ({ onCancel, onSecure, isFromLock }: LogoutWarningProps) => {
  // Starts unticked on each mount, so an agreement from an earlier visit doesn't carry over.
  const [agreed, setAgreed] = useState(false)
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={onCancel} />
      <Message icon="tfaWarning" tint="statusError" title="2-factor authentication">
        <Typography align="center">
          Because you use 2-factor authentication, if you log out of your account you won't be able to access
          it again unless you have the app on another device.{' '}
          <TextLink size={16} onPress={onSecure}>
            Confirming your phone number
          </TextLink>
          {' in Login settings will also provide an alternative way to regain access to your account.'}
        </Typography>
      </Message>
      <Footer type="paper">
        <CheckboxField
          label="I confirm I've read this information"
          value={agreed}
          onValueChange={setAgreed}
        />
        <Button title="Log me out" block disabled={!agreed} onPress={() => confirmLogout({ isFromLock })} />
      </Footer>
    </Layout>
  )
}
