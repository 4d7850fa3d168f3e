import { useFlowReport } from '@/hooks'
import { Button, Footer, Layout } from '@/ui'
import { CancellationMessage } from './CancellationMessage'

/** Stands alone: nothing leads back to the cancelled orders. */
export const SuccessCancellationScreen = () => {
  const report = useFlowReport('SuccessCancellationScreen')
  return (
    <Layout safeTop>
      <CancellationMessage icon="success" title="Orders have been cancelled" />
      <Footer type="paper">
        <Button title="OK" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
