/*
 * Shows the cash figures under the amount field in one of two layouts, chosen by whether any cash
 * is unsettled. With none, a single row shows the balance and the warning follows it. Otherwise
 * the warning comes first, then the withdrawable and the pending sums, and for a DIY portfolio a
 * link to the breakdown sheet.
 */
import type { ReactNode } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Decimal, Portfolio } from '@/api'
import { formatMoney, isZero } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { PortfolioCashSheet } from '@/sheets'
import { isDIY } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { HorizontalDelimiter, PoundsWithPence, TextButton } from '@/ui'

interface BalancesProps {
  portfolio: Portfolio
  /**
   * Shown only when nothing is unsettled; the other layout reads its two sums from `portfolio`.
   */
  availableBalance: Decimal
  /** The warning: under one figure, above several. */
  children: ReactNode
}

const { grid } = Metrics

/**
 * The link's negative vertical margin takes back some of the space around it.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: grid * 2 },
    label: { flexShrink: 1 },
    available: { color: colors.secondary },
    link: { alignItems: 'center', marginVertical: -grid * 2 },
  })

/** What there is to withdraw; while some cash is still settling, that too. */
export const Balances = ({ portfolio, availableBalance, children }: BalancesProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const portfolioCashSheetRef = useRef<BottomSheetHandle>(null)
  // Takes the figure as a node because the two layouts format their sums differently.
  const drawRow = (label: string, figure: ReactNode) => (
    <View style={styles.row}>
      <Typography size={14} style={styles.label}>
        {label}
      </Typography>
      {figure}
    </View>
  )
  // The hooks above must run before this return, as the unsettled cash can change between renders.
  if (isZero(portfolio.unsettled_cash))
    return (
      <>
        {drawRow(
          'Balance available:',
          <Typography weight="semibold" style={styles.available}>
            {formatMoney(availableBalance, { isFloat: true })}
          </Typography>,
        )}
        {children}
      </>
    )
  // The sheet is mounted together with its link, so the ref is set by the time the link can be
  // pressed.
  return (
    <>
      {children}
      <HorizontalDelimiter />
      {drawRow(
        'Available for withdrawal',
        <PoundsWithPence amount={portfolio.safe_withdrawable_cash} weight="semibold" />,
      )}
      {drawRow('Pending', <PoundsWithPence amount={portfolio.unsettled_cash} weight="semibold" />)}
      {isDIY(portfolio) && (
        <>
          <HorizontalDelimiter />
          <View style={styles.link}>
            <TextButton
              title="Show cash breakdown"
              onPress={() => portfolioCashSheetRef.current?.present()}
            />
          </View>
          <PortfolioCashSheet ref={portfolioCashSheetRef} portfolioId={portfolio.id} hideButtons />
        </>
      )}
    </>
  )
}
