import { StyleSheet, View } from 'react-native'
import type { IncomePoint } from '@/api'
import type { Side } from '@/charts'
import { compare, formatDate, formatMoney } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

interface DividendsCardProps {
  date: string
  /** The ETFs that paid in that month. */
  dividends?: NonNullable<IncomePoint['paid_out_by_security']>
  side: Side
  /** The middle of the bar. */
  style: { left: number }
}

const { grid } = Metrics

const cardWidth = 158
const pointerWidthWithMargin = grid + 1

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    pointer: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: 1,
      backgroundColor: colors.contentOnBackgroundAdditional,
    },
    card: {
      position: 'absolute',
      top: grid * 2,
      width: cardWidth,
      gap: grid,
      padding: grid * 2,
      borderRadius: grid * 2.5,
      backgroundColor: colors.cardBackground,
      boxShadow: '0 2px 12px rgba(0, 0, 0, 0.16)',
    },
    left: { marginLeft: -cardWidth - pointerWidthWithMargin },
    right: { marginLeft: pointerWidthWithMargin },
    amount: { color: colors.contentOnBackgroundAdditional },
  })

const bold = { size: 14, weight: 'semibold', lineHeight: 'small', align: 'right' } as const

const formatPaid = (amount: string) =>
  `${compare(amount, 0) > 0 ? '+' : ''}${formatMoney(amount, { isFloat: true })}`

/** Which ETFs paid the income of a bar. */
export const DividendsCard = ({ date, dividends = [], side, style }: DividendsCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <>
      <View style={[styles.pointer, style]} />
      {dividends.length > 0 && (
        <View style={[styles.card, style, styles[side]]}>
          <Typography {...bold}>{formatDate(date, 'MMM yyyy')}</Typography>
          {dividends.slice(0, 2).map(({ id, ticker, paid_out }) => (
            <View key={id}>
              <Typography {...bold}>{ticker}</Typography>
              <Typography size={14} lineHeight="small" align="right" style={styles.amount}>
                {formatPaid(paid_out)}
              </Typography>
            </View>
          ))}
          {dividends.length > 2 && <Typography {...bold}>{`+${dividends.length - 2} ETF`}</Typography>}
        </View>
      )}
    </>
  )
}
