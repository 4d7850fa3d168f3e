/*
 * Tells the client that the details are under review and offers one way on. It makes no request
 * and takes no params: Continue just reports 'next' to the flow.
 */
import { Outcome } from '@/components'
import { useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'

const text = [
  'Our team is going to review your details and activate your Open Banking account shortly.',
  'Alternatively you can make a manual bank transfer to fund your portfolio.',
].join('\n')

export const CheckBankStatementScreen = () => {
  const report = useFlowReport('CheckBankStatementScreen')
  return (
    <Layout safeTop>
      <Outcome icon="warning" title="Bank account verification" text={text} />
      <Footer type="paper">
        <Button title="Continue" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
