/*
 * Explains that activation needs a confirmed phone and offers two ways on: 'skip' puts the
 * activation off and 'back' returns to the phone. Both are only reports to the flow. There is no
 * header here, so the layout itself keeps the top inset.
 */
import { useFlowReport } from '@/hooks'
import { Button, Footer, Layout, TextButton } from '@/ui'
import { Message } from '../Message'

/** The client has cancelled the phone's confirmation, without which nothing is switched on. */
export const MandatoryScreen = () => {
  const report = useFlowReport('MandatoryScreen')
  return (
    <Layout safeTop>
      <Message
        icon="warning"
        title="Phone number is required to activate 2-factor authentication"
        text="If you haven't received an SMS message, check the phone number and mobile connection. Try sending a code again or activating 2-factor authentication later in Login settings."
      />
      <Footer type="paper">
        <TextButton
          title="I will activate 2-factor authentication later in Login settings"
          onPress={() => report('skip')}
        />
        <Button title="Confirm phone" block onPress={() => report('back')} />
      </Footer>
    </Layout>
  )
}
