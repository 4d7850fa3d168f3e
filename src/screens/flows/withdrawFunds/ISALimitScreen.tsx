/*
 * Explains the effect on the allowance before the withdrawal is sent. `useISALimitScreen` turns
 * the route's parameters into the portfolio, the sums and the handler. A flexible ISA gets a fixed
 * text about redepositing; any other ISA gets a warning built from the three sums.
 */
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Content, Heading, Layout } from '@/ui'
import { styles } from './styles'
import { useISALimitScreen } from './useISALimitScreen'
import { WithdrawFooter } from './WithdrawFooter'

/** What a withdrawal means for the ISA allowance; it is sent from here. */
export const ISALimitScreen = ({ route }: ScreenProps<'ISALimitScreen'>) => {
  // `sums` gathers what is left over; only the text for an ISA that is not flexible reads from it.
  const { isIO, portfolio, isFlexibleISA, wholeBalance, handleWithdraw, ...sums } = useISALimitScreen(
    route.params,
  )
  // Without a portfolio there is nothing to withdraw from, so the page stays blank and has no
  // button.
  if (!portfolio) return <Layout />
  return (
    <Layout>
      <Content scrollable style={styles.message}>
        <Heading align="center">
          {isFlexibleISA ? 'Flexible ISA withdrawal' : 'ISA subscription limit warning'}
        </Heading>
        {isFlexibleISA ? (
          <Typography align="center">
            {'This withdrawal is part of your '}
            <Typography weight="semibold">Flexible ISA allowance</Typography>. If you redeposit this amount
            within the same tax year, it will not count towards your annual ISA subscription limit.
          </Typography>
        ) : (
          <Typography align="center">
            {`Keep in mind that your current ISA subscription limit is ${sums.isaSubscriptionLimit}, withdrawing ${sums.withdrawing} will not increase the subscription limit to ${sums.increaseSubscriptionLimit}.`}
          </Typography>
        )}
      </Content>
      <WithdrawFooter wholeBalance={wholeBalance} isIO={isIO} onWithdraw={handleWithdraw} />
    </Layout>
  )
}
