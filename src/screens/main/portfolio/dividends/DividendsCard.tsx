/*
 * Lists the payers behind one bar of the income chart, at most two by name and the rest as a
 * count.
 */
import { StyleSheet, View } from 'react-native'
import type { IncomePoint } from '@/api'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { formatReturn } from '../../returns'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ amount: { color: colors.contentOnBackgroundAdditional } })

/**
 * The const assertion keeps the literal types, which the spread into Typography relies on.
 */
const bold = { size: 14, weight: 'semibold', lineHeight: 'small', align: 'right' } as const

/** Which ETFs paid the income of a bar. */
export const DividendsCard = ({ paid_out_by_security: dividends = [] }: IncomePoint) => {
  const styles = useStyleSheet(styleSheetCreator)
  // With five payers the first two are named and the last line reads "+3 ETF"; with two there is
  // no such line, and a point without a list draws nothing.
  return (
    <>
      {dividends.slice(0, 2).map(({ id, ticker, paid_out }) => (
        <View key={id}>
          <Typography {...bold}>{ticker}</Typography>
          <Typography size={14} lineHeight="small" align="right" style={styles.amount}>
            {formatReturn(paid_out)}
          </Typography>
        </View>
      ))}
      {dividends.length > 2 && <Typography {...bold}>{`+${dividends.length - 2} ETF`}</Typography>}
    </>
  )
}
