import { StyleSheet, View } from 'react-native'
import { formatText } from '@/services'
import { Metrics, Typography } from '@/theme'

export const totalReturnHelp = formatText(
  `Your total return (income and capital) from this holding within the portfolio.

  The investment return we show is the time-weighted return (TWR).`,
)

const styles = StyleSheet.create({ paragraphs: { gap: Metrics.margin } })

const Term = () => (
  <Typography size={14} weight="semibold">
    Average purchase price
  </Typography>
)

export const averagePriceHelp = () => (
  <View style={styles.paragraphs}>
    <Typography size={14}>
      <Term /> is the average price at which you bought this ETF in this portfolio, adjusted for any sales of
      part of your holding. The average is weighted according to the number of ETF shares.
    </Typography>
    <Typography size={14}>
      When compared with the latest price of the ETF, the <Term /> allows you to see whether you are making a
      profit or a loss on your ETF shares.
    </Typography>
  </View>
)
