import { Header } from '@/components'
import { useBackBlocker, useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'
import { Message } from '../Message'
import { confirmLogout } from './confirmLogout'

/** The phone is confirmed: logging out is safe now. */
export const LogoutScreen = () => {
  const report = useFlowReport('LogoutScreen')
  const cancel = () => report('skip')
  // Going back would lead to a code that is used up.
  useBackBlocker(true, cancel)
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={cancel} />
      <Message icon="tfaWarning" tint="primary" title="Do you want to log out?" />
      <Footer type="paper">
        <Button title="Log out" block onPress={() => confirmLogout()} />
      </Footer>
    </Layout>
  )
}
