import { Outcome } from '@/components'
import { useBackBlocker, useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'

export const TransferISASubmitScreen = () => {
  const report = useFlowReport('TransferISASubmitScreen')
  useBackBlocker()
  return (
    <Layout safeTop>
      <Outcome
        icon="success"
        title="ISA Transfer Submitted"
        text="Unless we need anything further from you, your ISA transfer should be completed within 30 days but we'll try and process this quicker for you with your existing ISA provider."
      />
      <Footer type="paper">
        <Button title="Continue" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
