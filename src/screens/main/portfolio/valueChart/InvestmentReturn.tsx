import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import { getProfitColors } from '@/charts'
import { formatPercent, formatText } from '@/services'
import { Typography, useTheme } from '@/theme'
import { PoundsWithPence } from '@/ui'
import { MoneyCard } from '../cards/MoneyCard'

const styles = StyleSheet.create({ figures: { flexDirection: 'row', flexWrap: 'wrap' } })

const explanation = formatText(
  `We show your investment return in pounds (£) as well as percentage terms.

  The pounds’ return number is your profit in cash terms or — if there’s a minus sign before the number — your loss. It is the difference between the total amount of money you invested and the current value of your portfolio, plus any withdrawals you have already made.

  This is the calculation: Investment return = Current value \u2212 Net \u0441ontributions (Incoming - Outgoings funds)

  The percentage investment return which we show is the time\u2011weighted return (TWR). This gives a better picture of performance for portfolios where you have made more than a single contribution and/or withdrawals. The TWR adjusts for these cash flows.`,
)

interface InvestmentReturnProps {
  profit: Decimal
  /** The time-weighted return, in percent. */
  twr: Decimal
}

export const InvestmentReturn = ({ profit, twr }: InvestmentReturnProps) => {
  const color = { color: getProfitColors(profit, useTheme().theme).figures }
  const text = { size: 20, weight: 'semibold' } as const
  return (
    <MoneyCard label="Investment return" helpContent={explanation}>
      <View style={styles.figures}>
        <PoundsWithPence amount={profit} withPlus {...text} textStyle={color} />
        <Typography {...text} style={color}>
          {` (${formatPercent(twr, { withPlus: true })})`}
        </Typography>
      </View>
    </MoneyCard>
  )
}
