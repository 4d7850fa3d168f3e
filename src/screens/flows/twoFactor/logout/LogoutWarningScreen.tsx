import { useState } from 'react'
import { Header } from '@/components'
import { CheckboxField } from '@/fields'
import { useFlowReport } from '@/hooks'
import { Typography } from '@/theme'
import { Button, Footer, Layout, TextLink } from '@/ui'
import { Message } from '../Message'
import { confirmLogout } from './confirmLogout'

/** The client wants to log out without confirming the phone. */
export const LogoutWarningScreen = () => {
  const report = useFlowReport('LogoutWarningScreen')
  const [agreed, setAgreed] = useState(false)
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={() => report('skip')} />
      <Message icon="tfaWarning" tint="statusError" title="2-factor authentication">
        <Typography align="center">
          Because you use 2-factor authentication, if you log out of your account you won't be able to access
          it again unless you have the app on another device.{' '}
          <TextLink size={16} onPress={() => report('back')}>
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
        <Button title="Log me out" block disabled={!agreed} onPress={confirmLogout} />
      </Footer>
    </Layout>
  )
}
