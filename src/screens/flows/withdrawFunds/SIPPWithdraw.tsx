/*
 * Tells the client that a pension allows no withdrawals and offers only ways out. "Cancel" and
 * "Continue" both go back; the link in the text reports `support` to the flow instead.
 */
import { Header } from '@/components'
import { useFlowReport } from '@/hooks'
import { goBack } from '@/services'
import { Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink } from '@/ui'
import { styles } from './styles'

/** Stands in the form's place: nothing can be taken out of a pension. */
export const SIPPWithdraw = () => {
  // Reports under the name of the withdrawal screen, because this page is shown in its form's
  // place.
  const report = useFlowReport('WithdrawFundsScreen')
  return (
    <Layout>
      <Header rightPartText="Cancel" onRightPartClick={goBack} />
      <Content scrollable style={styles.message}>
        <Heading align="center">Personal Pension Withdrawals</Heading>
        <Typography align="center">
          {'Withdrawals are not available for our Personal Pension accounts. Please '}
          <TextLink size={16} onPress={() => report('support')}>
            contact our support
          </TextLink>
          {' if you want more details or information on your BV Personal Pension.'}
        </Typography>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={goBack} />
      </Footer>
    </Layout>
  )
}
