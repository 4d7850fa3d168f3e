import { Header } from '@/components'
import { goBack } from '@/services'
import { Layout } from '@/ui'
import { Message } from '../Message'

/** For a signed-in client who gets no code. The login has a screen of the same name. */
export const NotReceiveCodeScreen = () => {
  return (
    <Layout safeBottom>
      <Header rightPartText="Close" onRightPartClick={goBack} />
      <Message
        icon="warning"
        title="Didn’t receive a code?"
        text="Check the phone number is correct. It could also be a problem with your network operator."
      />
    </Layout>
  )
}
