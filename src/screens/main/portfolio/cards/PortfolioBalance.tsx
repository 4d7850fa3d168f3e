import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { AnimatedBalance, Help } from '@/components'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    label: { flexDirection: 'row', alignItems: 'center' },
    text: { color: colors.contentOnBackgroundMinor },
  })

type PortfolioBalanceProps = { portfolio: Portfolio; style?: StyleProp<ViewStyle> }

export const PortfolioBalance = ({ portfolio, style }: PortfolioBalanceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={style}>
      <View style={styles.label}>
        <Typography size={14} style={styles.text}>
          Portfolio balance
        </Typography>
        <Help
          title="Portfolio balance"
          content="Portfolio balance, including any pending transfers still being processed"
        />
      </View>
      <AnimatedBalance balance={portfolio.current_balance} />
    </View>
  )
}
