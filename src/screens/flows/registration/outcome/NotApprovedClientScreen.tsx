/*
 * Tells a client whose account wasn't activated automatically that Support will get in touch. Its
 * one button reports 'next', and the flow decides what follows.
 */
import { Outcome } from '@/components'
import { useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'

export const NotApprovedClientScreen = () => {
  const report = useFlowReport('NotApprovedClientScreen')
  return (
    <Layout safeTop>
      <Outcome
        icon="clockWait"
        title="We need to check something"
        text="Unfortunately, we weren’t able to automatically activate your account. Our Support team will be in touch with you shortly."
      />
      <Footer>
        <Button title="Continue" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
