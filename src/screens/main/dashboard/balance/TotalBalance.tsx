/*
 * Shows the client's balance over all portfolios and, below it, the total return with an
 * explanation. Both come from the client's stats in the store as strings. The return's colour and
 * wording are derived from the same string, so they can't disagree about its sign.
 */
import { StyleSheet, View } from 'react-native'
import { AnimatedBalance, Help } from '@/components'
import { useAppSelector } from '@/hooks'
import { isZero } from '@/services'
import { getClientStats } from '@/store'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet, useTheme } from '@/theme'
import { formatReturn, getReturnColor } from '../../returns'

const explanation =
  'The total capital appreciation and income received across all of your Brimvale portfolios since you began investing'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    caption: { color: colors.contentOnBackgroundMinor },
    row: { flexDirection: 'row', alignItems: 'center' },
  })

/** What the client has in all portfolios, and what they have gained with it. */
export const TotalBalance = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const { theme } = useTheme()
  // The default stands in for an undefined balance, not for null. A zero balance hides the whole
  // return line, even if money was gained earlier.
  const { current_balance = '0', periods } = useAppSelector(getClientStats)
  // The return over the longest period, max; with no periods or no max it counts as '0'.
  const money = periods?.max?.return_money ?? '0'
  return (
    <View>
      <Typography size={14} lineHeight="small" style={styles.caption}>
        Total balance
      </Typography>
      <AnimatedBalance balance={current_balance} />
      {!isZero(current_balance) && (
        <View style={styles.row}>
          <Typography style={{ color: getReturnColor(money, theme) }}>{formatReturn(money)}</Typography>
          <Help
            title="Total Return"
            content={explanation}
            iconColor={theme.colors.contentOnBackgroundMinor}
          />
        </View>
      )}
    </View>
  )
}
