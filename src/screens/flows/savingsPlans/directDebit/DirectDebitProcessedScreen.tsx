import { Outcome } from '@/components'
import { useAppSelector, useAppStore, useFlowReport } from '@/hooks'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout, UnorderedTypography } from '@/ui'
import { getAutoInvestLine } from '../autoInvest'
import { trackPlanSetUp } from '../planEvents'

const lines = [
  'Your Direct Debit application has been submitted successfully',
  'The name on your bank statement will appear as Brimvale (UK) Limited',
  'You will receive an email within 3 business days confirming that the Direct Debit has been set up',
]

/** What happens after a direct debit was set up or changed. */
export const DirectDebitProcessedScreen = ({ route }: ScreenProps<'DirectDebitProcessedScreen'>) => {
  const { portfolioId } = route.params
  const { getState } = useAppStore()
  const report = useFlowReport('DirectDebitProcessedScreen')
  const autoInvestLine = useAppSelector((state) =>
    getAutoInvestLine(
      state,
      portfolioId,
      'AutoInvest is ON by default, but you can switch it off if you wish',
    ),
  )

  const handleDone = () => {
    trackPlanSetUp(getState(), portfolioId, 'DD')
    report('next')
  }
  return (
    <Layout>
      <Outcome icon="success" title={'Your Direct Debit\nis being processed'}>
        {(autoInvestLine ? [...lines, autoInvestLine] : lines).map((line) => (
          <UnorderedTypography key={line}>{line}</UnorderedTypography>
        ))}
      </Outcome>
      <Footer type="paper">
        <Button title="OK" block onPress={handleDone} />
      </Footer>
    </Layout>
  )
}
