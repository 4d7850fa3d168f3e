import { useFlowReport } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { CancellationMessage } from './CancellationMessage'

/** The orders can't be cancelled any more. */
export const TradingWarningScreen = ({ route }: ScreenProps<'TradingWarningScreen'>) => {
  const report = useFlowReport('TradingWarningScreen')
  return (
    <Layout safeTop>
      <CancellationMessage icon="warning" title={'Sorry — daily trading has\nalready started'}>
        {route.params.errorMessage || 'Orders cannot be cancelled between\n2pm and 7pm daily.'}
      </CancellationMessage>
      <Footer type="paper">
        <Button title="Close" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
